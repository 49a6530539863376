import { stubModule } from './stubModule'

/** Simulates Android's status bar, whose time and icons are either light or dark. */
export function createStatusBar() {
  let content: 'light' | 'dark' | undefined

  const module = stubModule({
    getConstants: () => ({}),
    setStyle: (style: string) => void (content = style === 'dark-content' ? 'dark' : 'light'),
  })
  return { getContent: () => content, modules: { StatusBarManager: module } }
}
