import { useEffect, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useBackButton } from '@/platform/backButton/useBackButton'
import { Covered } from '../Covered'
import { useCoverPrompts } from '../prompts'
import { openLayers } from './BelowLayers'

type AppLayerProps = {
  /** While it is closed its content lives on, unseen and out of reach. */
  isOpen: boolean
  onBack: () => void
  children: ReactNode
}

/** An outside service's own page over the whole app: Back closes it, and leads nowhere else. */
export function AppLayer({ isOpen, onBack, children }: AppLayerProps) {
  useCoverPrompts(isOpen)
  useBackButton(isOpen, onBack)
  useEffect(() => (isOpen ? openLayers.open() : undefined), [isOpen])

  return (
    <Covered
      isCovered={!isOpen}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, !isOpen && styles.closed]}
    >
      {children}
    </Covered>
  )
}

const styles = StyleSheet.create({ closed: { opacity: 0 } })
