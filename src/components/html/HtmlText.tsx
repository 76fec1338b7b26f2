import RenderHtml, { defaultHTMLElementModels, isDomElement, type RenderHTMLProps } from '@native-html/render'
import { useMemo } from 'react'
import { openUrl } from '@/platform/app'
import { isWebAddress } from '@/platform/webAddress'
import { inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { tagsStyles } from '@/shared/text'

const mayOpen = (link = '') => /^(https?:\/\/|mailto:|tel:)/i.test(link.trim())
const mayShow = (picture = '') => isWebAddress(picture) || /^data:image\//i.test(picture)

const barred =
  'script style template iframe frame object embed video audio svg canvas form input button select textarea'

// The renderer leaves out a tag that it can't draw, with all words in it. Such a tag counts as a plain one instead.
const plainBlocks = 'center caption fieldset legend details summary'.split(' ')
const drawn = ['html', ...Object.keys(defaultHTMLElementModels)].filter(tag => tag !== 'label')
const plainTagOf = (tag: string) => (plainBlocks.includes(tag) ? 'div' : drawn.includes(tag) ? tag : 'span')

// The renderer builds its engine anew whenever one of these changes.
const settings = {
  baseStyle: { fontFamily: Fonts.Regular },
  systemFonts: [Fonts.Regular, Fonts.Bold].flatMap(faces => faces.split(', ')),
  defaultTextProps: { allowFontScaling: false },
  ignoredDomTags: barred.split(' '),
  domVisitors: {
    onElement(element) {
      const { name, attribs } = element
      if (name === 'a' && !mayOpen(attribs.href)) delete attribs.href
      element.name = plainTagOf(name)
    },
  },
  ignoreDomNode: node => isDomElement(node) && node.name === 'img' && !mayShow(node.attribs.src),
  renderersProps: { a: { onPress: (_event, link) => mayOpen(link) && openUrl(link) } },
} satisfies Partial<RenderHTMLProps>

/** The bold face is a family of its own. */
const bold = { fontFamily: Fonts.Bold, fontWeight: 'normal' } as const
const boldTags = Object.fromEntries('b strong th h1 h2 h3 h4 h5 h6'.split(' ').map(tag => [tag, bold]))

export function HtmlText({ html, width }: { html: string; width: number }) {
  const color = inkOf()
  const styles = useMemo(
    () => ({ ...boldTags, ...tagsStyles, a: { color, textDecorationColor: color } }),
    [color],
  )
  const source = useMemo(() => ({ html }), [html])
  return <RenderHtml {...settings} source={source} contentWidth={width} tagsStyles={styles} />
}
