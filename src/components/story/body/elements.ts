import {
  defaultHTMLElementModels,
  HTMLContentModel,
  HTMLElementModel,
  type MixedStyleDeclaration,
} from '@native-html/render'

/** The content service's element for everything in a story that is not text, such as videos and posts. */
export const EMBED = 'kx-embed'
/** Elements that the app inserts into a story. */
export const AD_UNIT = 'ad-unit'
export const COMMENTS_CTA = 'comments-cta'

const block = (tagName: string, mixedUAStyles?: MixedStyleDeclaration) =>
  HTMLElementModel.fromCustomModel({ tagName, contentModel: HTMLContentModel.block, mixedUAStyles })
const opaqueBlock = (tagName: string) =>
  HTMLElementModel.fromCustomModel({ tagName, contentModel: HTMLContentModel.block, isOpaque: true })

/** Custom elements, and HTML elements whose text the renderer would omit or run together by default. */
export const storyElements = {
  [EMBED]: opaqueBlock(EMBED),
  [AD_UNIT]: opaqueBlock(AD_UNIT),
  [COMMENTS_CTA]: opaqueBlock(COMMENTS_CTA),
  caption: block('caption', { textAlign: 'center', fontStyle: 'italic' }),
  center: block('center', { textAlign: 'center' }),
  details: block('details'),
  summary: block('summary', { fontWeight: 'bold' }),
  fieldset: block('fieldset'),
  legend: block('legend', { fontWeight: 'bold' }),
  form: block('form'),
  dialog: block('dialog'),
}

/** All elements that the renderer knows. `arrangeStory` replaces others with a `span`, to keep their text visible. */
export const knownElements: Record<string, { isTranslatableTextual(): boolean } | undefined> = {
  ...defaultHTMLElementModels,
  ...storyElements,
}
