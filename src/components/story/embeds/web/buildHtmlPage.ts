/**
 * Converts a value to a string literal for a script in a page. Nothing in the value can end the string or the script.
 */
export const toScriptLiteral = (value: string) =>
  JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  )

/** Viewport of a page that is never zoomed out. */
export const VIEWPORT = 'width=device-width, initial-scale=1, minimum-scale=1'

type PageText = { title?: string; style?: string; head?: string; body: string }

/**
 * Builds an HTML page that is never zoomed out. Its CSS pixels are as large as the app's layout pixels, even if the
 * content is wider than the screen.
 */
export const buildHtmlPage = ({ title = '', style = '', head = '', body }: PageText) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="${VIEWPORT}, target-densityDpi=device-dpi">
<title>${title}</title>
<style>${style}</style>
${head}
</head>
<body>
${body}
</body>
</html>`

/**
 * Runs a script whenever the height of the page may have changed. Observes attributes, because the scripts of social
 * networks change an attribute when they have finished. Also observes the size, because a page that is not visible can
 * get its layout later.
 */
export const onPageChange = (script: string) => `<script>
function report() {
  ${script}
}
new MutationObserver(report).observe(document.body, { attributes: true, subtree: true })
new ResizeObserver(report).observe(document.body)
</script>`

export const postToApp = (value: string) => `window.ReactNativeWebView.postMessage(String(${value}))`
