/** With `?dark` in the URL, the page renders in dark mode, whatever the browser's setting. */
if (new URLSearchParams(window.location.search).has('dark')) {
  const darkMode = '(prefers-color-scheme: dark)'
  const matchMedia = window.matchMedia.bind(window)
  window.matchMedia = (query) => matchMedia(query === darkMode ? 'all' : query)
  for (const { cssRules } of document.styleSheets)
    for (const rule of cssRules)
      if (rule instanceof CSSMediaRule && rule.conditionText === darkMode) rule.media.mediaText = 'all'
}
