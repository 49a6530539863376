import { localHosts } from '../localServices/localUrl'
import { connectPage } from './connectPage'
import { pageStorage } from './pageStorage'

/** Hosts that the local services replace. The browser build can only read pages of these hosts. */
const ownHosts = new RegExp(`^(?:${localHosts})$`)

export function isOwnPage(url: string): boolean {
  try {
    return ownHosts.test(new URL(url).hostname)
  } catch {
    return false
  }
}

type PageParts = {
  url: string
  token: string
  /** Cancels the requests for the page's files. */
  signal: AbortSignal
  scriptBeforeContent?: string
  scriptAfterContent?: string
}

/**
 * Prepares an HTML page for an iframe. The iframe has no origin and no service worker, so the page gets its own URL as
 * the base, a replacement for `location`, and its images, styles and scripts inline.
 */
export async function framePage(html: string, parts: PageParts): Promise<string> {
  const page = new DOMParser().parseFromString(replaceLocation(html), 'text/html')
  const base = page.querySelector('base') ?? page.createElement('base')
  base.href = resolve(base.getAttribute('href'), parts.url)
  await inlineOwnFiles(page, base.href, parts.signal)

  page.head.prepend(
    base,
    scriptOf(page, connectPage(parts.url, parts.token, window.location.origin, pageStorage.read(parts.url))),
    scriptOf(page, parts.scriptBeforeContent),
  )
  if (parts.scriptAfterContent) {
    const script = `addEventListener('load', function () {\n${parts.scriptAfterContent}\n})`
    page.body.append(scriptOf(page, script))
  }
  return `<!doctype html>${page.documentElement.outerHTML}`
}

/** Resolves a URL against `base`. Returns `base` if that fails, for example if `base` is "about:blank". */
const resolve = (url: string | null, base: string) =>
  URL.canParse(url ?? '', base) ? new URL(url ?? '', base).href : base

/** A frame's own `location` can't be observed or replaced, so the page's code is changed to use `pageLocation`. */
const replaceLocation = (text: string) =>
  text.replace(
    /(?<![\w$.])(?:(?:window|document|self|top|parent)\.)?location(?=\s*=[^=]|\.(?:href|assign|replace|reload|origin|protocol|host|hostname|port|pathname|search|hash)\b)/g,
    'pageLocation',
  )

function scriptOf(page: Document, text = '') {
  const script = page.createElement('script')
  script.textContent = text.replace(/<\/(script)/gi, '<\\/$1')
  return script
}

async function inlineOwnFiles(page: Document, base: string, signal: AbortSignal) {
  const inline = async (element: Element, attribute: string, put: (file: Response) => Promise<void>) => {
    const url = resolve(element.getAttribute(attribute), base)
    if (!isOwnPage(url)) return
    const file = await fetch(url, { signal }).catch(() => undefined)
    if (file?.ok) await put(file)
  }
  await Promise.all([
    ...[...page.querySelectorAll('img[src]')].map((image) =>
      inline(image, 'src', async (file) => image.setAttribute('src', await dataUrl(await file.blob()))),
    ),
    ...[...page.querySelectorAll('link[rel=stylesheet][href]')].map((link) =>
      inline(link, 'href', async (file) => {
        const style = page.createElement('style')
        style.textContent = await file.text()
        link.replaceWith(style)
      }),
    ),
    ...[...page.querySelectorAll('script[src]')].map((script) =>
      inline(script, 'src', async (file) => {
        const text = scriptOf(page, replaceLocation(await file.text()))
        // The page must not depend on when an async script runs, so run it as late as possible.
        if (script.hasAttribute('defer') || script.hasAttribute('async')) {
          script.remove()
          page.body.append(text)
        } else script.replaceWith(text)
      }),
    ),
  ])
}

const dataUrl = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(blob)
  })
