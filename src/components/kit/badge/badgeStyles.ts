/*
 * Maps a badge's look to class names for four slots, so that the frame and the parts inside it can
 * each ask for their own with the same variants. A risk level colours the frame and the border of
 * the aside, but sets no text or icon colour; these still come from action, which is muted by
 * default.
 */
import { tv } from 'tailwind-variants'

/** Styles of a badge and its parts. `riskLevel` sets the colours for driving conditions, and overrides `action`. */
export const badgeStyles = tv({
  slots: {
    frame: 'flex-row items-center rounded-full',
    text: 'text-center font-bold uppercase',
    aside: 'aspect-square h-full items-center justify-center rounded-full border-2 bg-white',
    icon: '',
  },
  variants: {
    action: {
      error: { frame: 'border-rose-300 bg-rose-100', text: 'text-rose-800', icon: 'text-rose-800' },
      warning: { frame: 'border-amber-300 bg-amber-100', text: 'text-amber-800', icon: 'text-amber-800' },
      success: { frame: 'border-green-300 bg-green-100', text: 'text-green-800', icon: 'text-green-800' },
      info: { frame: 'border-sky-300 bg-sky-100', text: 'text-sky-800', icon: 'text-sky-800' },
      muted: { frame: 'border-grey-700 bg-grey-300', text: 'text-grey-1300', icon: 'text-grey-1300' },
    },
    variant: { solid: {}, outline: { frame: 'border' } },
    size: {
      sm: { frame: 'h-7 w-full', text: 'flex-1 text-sm' },
      md: {},
      lg: {
        frame: 'min-h-8 w-[150px] justify-center',
        text: 'shrink grow text-base',
      },
    },
    riskLevel: {
      safe: levelColors('border-drivingCondition-safeBorder', 'bg-drivingCondition-safe'),
      low: levelColors('border-drivingCondition-lowBorder', 'bg-drivingCondition-low'),
      moderate: levelColors('border-drivingCondition-moderateBorder', 'bg-drivingCondition-moderate'),
      elevated: levelColors('border-drivingCondition-elevatedBorder', 'bg-drivingCondition-elevated'),
      high: levelColors('border-drivingCondition-highBorder', 'bg-drivingCondition-high'),
      severe: levelColors('border-drivingCondition-severeBorder', 'bg-drivingCondition-severe'),
      extreme: levelColors('border-drivingCondition-extremeBorder', 'bg-drivingCondition-extreme'),
      unknown: levelColors('border-drivingCondition-unknownBorder', 'bg-drivingCondition-unknown'),
    },
    disabled: { true: { frame: 'opacity-50' } },
  },
  defaultVariants: { action: 'muted', variant: 'solid', size: 'md' },
})

/**
 * For a risk level, the frame gets border-2 and both colours, while the aside gets only the border
 * colour, since its slot already has border-2. Callers pass whole class names because Tailwind
 * finds classes by scanning the source text. This must stay a function declaration: it is called
 * above while the module loads, and relies on hoisting.
 */
function levelColors(border: string, ground: string) {
  return { frame: `border-2 ${border} ${ground}`, aside: border }
}
