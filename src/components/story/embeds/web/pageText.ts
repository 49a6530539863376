/** A value as a text of a page's script: no part of it can end the text or the script. */
export const inScript = (value: string) =>
  JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  )

type PageText = { title?: string; style?: string; head?: string; body: string }

/** A page whose pixels are the app's points, also when its content is wider than the phone. */
export const pageText = ({ title = '', style = '', head = '', body }: PageText) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, target-densityDpi=device-dpi">
<title>${title}</title>
<style>${style}</style>
${head}
</head>
<body>
${body}
</body>
</html>`

/**
 * Runs whenever the page may have another height: the services' scripts end with a change of an attribute,
 * but a page that is not seen yet may be laid out later.
 */
export const onPageChange = (script: string) => `<script>
function report() {
  ${script}
}
new MutationObserver(report).observe(document.body, { attributes: true, subtree: true })
new ResizeObserver(report).observe(document.body)
</script>`

export const postToApp = (value: string) => `window.ReactNativeWebView.postMessage(String(${value}))`
