export { useCoverPrompts } from './useCoverPrompts'
export { usePrompt } from './usePrompt'
export { usePromptTurns } from './usePromptTurns'
export { useTimedHint } from './useTimedHint'
