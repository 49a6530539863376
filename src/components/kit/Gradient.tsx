import { LinearGradient } from 'expo-linear-gradient'
import type { GradientProps } from './Gradient.web'

/** Gradient from top to bottom. */
export const Gradient = (props: GradientProps) => <LinearGradient {...props} />
