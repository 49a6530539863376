import { LinearGradient } from 'expo-linear-gradient'
import type { GradientProps } from './Gradient.web'

/** From top to bottom. */
export const Gradient = (props: GradientProps) => <LinearGradient {...props} />
