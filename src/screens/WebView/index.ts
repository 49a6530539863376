import { memo } from 'react'
import { WebviewScreen } from './WebviewScreen'

export default memo(WebviewScreen)
