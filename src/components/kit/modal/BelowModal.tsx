import type { ReactNode } from 'react'
import { useAppSelector } from '@/data/hooks'
import { selectCurrentModalType, selectModalVisible } from '@/data/modal'
import { Covered } from '../Covered'
import { useHidePrompts } from '../prompts'

/** Contains the app's screens. While a dialog covers them, keyboard and screen reader stay in the dialog. */
export function BelowModal({ children }: { children: ReactNode }) {
  const isVisible = useAppSelector(selectModalVisible)
  const type = useAppSelector(selectCurrentModalType)
  const isCovered = isVisible && type !== null
  useHidePrompts(isCovered)
  return (
    <Covered isCovered={isCovered} className="flex-1">
      {children}
    </Covered>
  )
}
