import { useContext } from 'react'
import { Text, View, type TextProps } from 'react-native'
import { badgeStyles } from './badgeStyles'
import { BadgeContext } from './BadgeContext'

/** Number in a white circle at the start of the badge. */
export function BadgeAside({ className, ...textProps }: TextProps) {
  return (
    <View className={badgeStyles(useContext(BadgeContext)).aside({ className })}>
      <Text {...textProps} className="text-xs font-bold text-black" />
    </View>
  )
}
BadgeAside.displayName = 'BadgeAside'
