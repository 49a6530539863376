/*
 * Gives the debug actions one look: rounded, padded, with bold white text.
 */
import { Button } from '@/components/kit/buttons'

export const TestButton = (props: { title: string; onPress: () => void }) => (
  <Button
    {...props}
    rounded
    className="items-center bg-button px-5 py-3"
    textClassName="font-semibold text-white"
  />
)
