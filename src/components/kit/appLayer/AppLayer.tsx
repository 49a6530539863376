import { useEffect, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useBackButton } from '@/platform/backButton/useBackButton'
import { Covered } from '../Covered'
import { useHidePrompts } from '../prompts'
import { openLayers } from './BelowLayers'

type AppLayerProps = {
  /** A closed layer keeps its children mounted, but hidden and disabled. */
  isOpen: boolean
  onBack: () => void
  children: ReactNode
}

/**
 * Layer above the whole app for the page of a third-party service, such as the comments. The back button closes the
 * layer, but not the screen below.
 */
export function AppLayer({ isOpen, onBack, children }: AppLayerProps) {
  useHidePrompts(isOpen)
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
