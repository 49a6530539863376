import type { SetPageVariables } from './types'

export const setPageVariables: SetPageVariables = (variables) => {
  for (const [name, value] of Object.entries(variables)) {
    document.documentElement.style.setProperty(name, value)
  }
}
