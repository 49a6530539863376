import Ionicons from '@expo/vector-icons/Ionicons'
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons'
import { cssInterop } from 'nativewind'

/** Both icon sets take class names, so "text-text" colours an icon like a text. */
export const IonIcon = cssInterop(Ionicons, { className: 'style' })
export const MaterialCommunityIcon = cssInterop(MaterialCommunityIcons, { className: 'style' })
