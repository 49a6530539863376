/** A value as it stands between the quotation marks of an attribute. */
export const inAttribute = (value: string) =>
  value.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;')

/** A value as a text of a page's script. */
export const inScript = (value: string) => JSON.stringify(value).replace(/</g, '\\u003c')

type PageText = { title?: string; style?: string; head?: string; body: string }

/** A page whose pixels are the app's points. */
export const pageText = ({ title = '', style = '', head = '', body }: PageText) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, target-densityDpi=device-dpi">
<title>${title}</title>
<style>${style}</style>
${head}
</head>
<body>
${body}
</body>
</html>`

/** Runs whenever an attribute changes anywhere in the page: this is how the services' scripts finish. */
export const onAttributeChange = (script: string) => `<script>
new MutationObserver(function () {
  ${script}
}).observe(document.body, { attributes: true, subtree: true })
</script>`

export const postToApp = (value: string) => `window.ReactNativeWebView.postMessage(String(${value}))`
