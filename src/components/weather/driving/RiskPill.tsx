import { Badge, BadgeAside, BadgeText } from '@/components/kit/badge'
import { DRIVING_CONDITION_RISK_STYLES, DrivingConditionRiskLevel, RISK_LEVEL_KEYS } from './drivingRisk'

type RiskPillProps = {
  riskLevel?: DrivingConditionRiskLevel
  /** Defaults to the label of the risk level. */
  label?: string
  /** Only shown in the small size. */
  score?: number
  size?: 'sm' | 'lg'
  testID?: string
  className?: string
}

export function RiskPill({
  riskLevel = DrivingConditionRiskLevel.Unknown,
  label,
  score,
  size = 'sm',
  testID,
  className,
}: RiskPillProps) {
  const style = DRIVING_CONDITION_RISK_STYLES[riskLevel]
  const isLarge = size === 'lg'
  const idOf = (part: string) => testID && `${testID}-${part}`

  return (
    <Badge
      testID={idOf(isLarge ? 'pill' : 'badge')}
      riskLevel={RISK_LEVEL_KEYS[riskLevel]}
      size={size}
      className={[!isLarge && 'h-6 max-w-[112px]', className].filter(Boolean).join(' ')}
    >
      {!isLarge && score !== undefined && (
        <BadgeAside testID={idOf('score')} allowFontScaling={false}>
          {score}
        </BadgeAside>
      )}
      <BadgeText
        testID={idOf('label')}
        // Three pills are side by side. On a small phone, "MODERATE" only fits in a smaller font.
        className={`${style.textClassName} ${isLarge ? '' : 'text-[11px] min-[360px]:text-sm'}`}
        numberOfLines={1}
        // The pill has no room for larger text.
        allowFontScaling={false}
        adjustsFontSizeToFit
      >
        {label ?? style.label}
      </BadgeText>
    </Badge>
  )
}
