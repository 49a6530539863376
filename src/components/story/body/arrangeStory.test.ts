/*
 * Checks how a story's HTML is changed before rendering, by running the real parser with the
 * callbacks of `arrangeStory` instead of building nodes by hand. Each case goes through `arrange`,
 * which parses the HTML and turns every block of the body into a short string, so an expected
 * result is a plain array. The three tables cover ads and the comments button, then the dateline,
 * then the repair of broken HTML.
 */
import { buildTREFromConfig, isDomElement, isDomText, type Document } from '@native-html/render'
import { arrangeStory } from './arrangeStory'

type StoryNode = Document['children'][number]

/**
 * Recurses through the children and joins their descriptions. A `p` adds only its text, so a
 * paragraph in a quotation gives `blockquote(Fog.)`. An ad's `pos` follows its name, as in
 * `ad-unit1`, and an element without content gets no brackets. Nodes that are neither text nor
 * elements, such as comments, give an empty string.
 */
const describeNode = (node: StoryNode): string => {
  if (isDomText(node)) return node.data
  if (!isDomElement(node)) return ''
  const text = node.children.map(describeNode).join('')
  return node.name === 'p' ? text : `${node.name}${node.attribs.pos ?? ''}${text && `(${text})`}`
}

/**
 * Arranges a story, and returns a string for each of its blocks: the text of a paragraph, or the name and content of
 * another element.
 */
function arrange(html: string, settings = {}, dateLine = '') {
  // With an interval of 0 no ads appear, so a case gets ads or the comments button only if its
  // settings ask for them.
  const insertions = { adOffset: 0, adInterval: 0, allowAdUnitAtEnd: true, ffEnableUserComment: false }
  const engine = buildTREFromConfig({
    domVisitors: arrangeStory({ ...insertions, ...settings }, dateLine),
  })
  const [body] = engine.parseDocument(html).children
  return isDomElement(body) ? body.children.map(describeNode) : []
}

/**
 * The line breaks between the paragraphs matter: they become blank text nodes, which must not
 * count as blocks, or the ads would move.
 */
const letters = (text: string) => [...text].map((letter) => `<p>${letter}</p>`).join('\n')
/**
 * The first ad comes after two blocks and the next after three more, so seven letters get ads
 * after "b" and "e".
 */
const ads = { adOffset: 2, adInterval: 3 }
const cta = { ffEnableUserComment: true }

// The button needs three paragraphs that have child nodes. In the last case "a", "b" and the one
// with `<br>` make three, while `<p></p>` does not count. The empty ones at the end are then
// removed, which leaves "b" as the last block.
test.each([
  [
    'ads at the configured interval',
    letters('abcdefg'),
    ads,
    ['a', 'b', 'ad-unit1', 'c', 'd', 'e', 'ad-unit2', 'f', 'g'],
  ],
  ['an ad at the end', letters('abcde'), ads, ['a', 'b', 'ad-unit1', 'c', 'd', 'e', 'ad-unit2']],
  ['no ad at the end if this is disabled', letters('ab'), { ...ads, allowAdUnitAtEnd: false }, ['a', 'b']],
  ['no ads if it is empty', '', { adOffset: 0, adInterval: 3, ...cta }, []],
  ['the comments button above the last block', letters('abc'), cta, ['a', 'b', 'comments-cta', 'c']],
  [
    'the comments button above the last block, even if an ad follows',
    letters('abcde'),
    { ...ads, ...cta },
    ['a', 'b', 'ad-unit1', 'c', 'd', 'comments-cta', 'e', 'ad-unit2'],
  ],
  ['no comments button if it has only two paragraphs', letters('ab'), cta, ['a', 'b']],
  [
    'a comments button if empty paragraphs make it long enough',
    `${letters('ab')}<p><br></p><p></p>`,
    cta,
    ['a', 'comments-cta', 'b'],
  ],
])('a story has %s', (_, html, settings, blocks) => expect(arrange(html, settings)).toEqual(blocks))

// Only the first block that is not an empty paragraph is considered. A paragraph with just
// `&nbsp;` and `<br>` is skipped but kept, whereas one that holds an embed counts as first and,
// having no text, leaves the story without a dateline.
test.each([
  ['<p>Fog <b>holds</b>.</p><p>Still.</p>', ['KENT — Fog b(holds).', 'Still.']],
  ['\n<p>Fog.</p>', ['KENT — Fog.']],
  ['<p><b>&nbsp;<br></b></p><p>Fog.</p>', ['b(\u00a0br)', 'KENT — Fog.']],
  ['<blockquote><p>Fog.</p></blockquote><p>He said.</p>', ['blockquote(Fog.)', 'He said.']],
  ['<kx-embed></kx-embed><p>Fog.</p>', ['kx-embed', 'Fog.']],
  ['<p><kx-embed></kx-embed></p><p>Fog.</p>', ['kx-embed', 'Fog.']],
])(
  'in %j, adds the dateline to the first paragraph with text, unless another element comes first',
  (html, blocks) => expect(arrange(html, {}, 'KENT')).toEqual(blocks),
)

// In the table case, "a" covers two columns of the second row, so that row gets two empty cells
// before "c": `tr(tdtdtd(c))`. Without them, "c" would move below "a".
test.each([
  [
    'an embed without a closing tag',
    '<kx-embed data-embed-type="image"><p>a</p><p>b</p>',
    ['kx-embed', 'a', 'b'],
  ],
  ['a self-closing embed', '<p>a</p><kx-embed/><p>b</p>', ['a', 'kx-embed', 'b']],
  ['text without a paragraph', 'a <i>b</i> c<br>d<h2>e</h2>f', ['a i(b) cbrd', 'h2(e)', 'f']],
  ['paragraphs without closing tags', '<p>a<p>b</div><p>c', ['a', 'b', 'c']],
  ['unknown elements', '<p><o:p>a</o:p></p><blink>b</blink>', ['span(a)', 'span(b)']],
  [
    'outdated and collapsible elements',
    'a<center>b</center><details>c</details>',
    ['a', 'center(b)', 'details(c)'],
  ],
  [
    'a table cell that spans two rows and columns',
    '<table><tr><td rowspan="2" colspan="2">a</td><td>b</td></tr><tr><td>c</td></tr><tr>d</tr></table>',
    ['table(tr(td(a)td(b))tr(tdtdtd(c))tr(d))'],
  ],
  ['empty quotations', '<blockquote></blockquote><blockquote> <p>&nbsp;</p></blockquote><p>a</p>', ['a']],
  ['comments and scripts', '<!-- x --><p>a</p><script>b</script><!--', ['a']],
])('repairs broken HTML: %s', (_, html, blocks) => expect(arrange(html)).toEqual(blocks))
