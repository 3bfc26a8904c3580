import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { drawIcon } from './drawing-icons'
import { colorOf, drawBorder, element, frameOf, written } from './drawing-styles'
import { fontFiles } from './fonts'
import type { Box } from './layout'
import type { Screen, View } from './screen'
import { type Line, type Run, viewsIn } from './text-lines'
import { isField, isLayer } from './view-kinds'

const drawRun = ({ text, look }: Run) =>
  element(
    'span',
    {
      font: `${look.size}px ${look.family}, System`,
      color: colorOf(look.color),
      'letter-spacing': look.spacing || undefined,
      'text-decoration': look.decoration,
    },
    written(text),
  )

/** Views within the text are drawn already. */
const drawLines = (view: View, lines: Line[], { width, height, padding, border }: Box, inner: string[]) => {
  const [left = 0, top = 0, right = 0, bottom = 0] = padding.map((space, side) => space + (border[side] ?? 0))
  const isCentered = (isField(view) && !view.props.multiline) || view.props.textAlignVertical === 'center'
  const draw = (run: Run) => (run.text ? drawRun(run) : inner.shift())
  const content = lines.map(({ runs, height }) =>
    element('p', { height, 'line-height': height }, runs.map(draw).join('')),
  )
  return element(
    'div',
    {
      left,
      top,
      width: width - left - right,
      height: height - top - bottom,
      display: 'grid',
      'align-content': isCentered ? 'center' : 'start',
      'text-align': String(view.props.textAlign ?? 'left'),
      'white-space': 'pre',
    },
    content.join(''),
  )
}

/** The app names one picture, or several of which the phone takes the best. */
const drawPicture = ({ props }: View) => {
  const [{ uri = '' } = {}] = [props.source ?? []].flat() as { uri?: string }[]
  if (!uri) return ''
  const fit = String(props.contentFit ?? props.resizeMode ?? 'cover').replace('stretch', 'fill')
  const tint = colorOf(props.tintColor)
  const whole = { inset: 0, width: '100%', height: '100%', 'border-radius': 'inherit' }
  return tint
    ? element('i', { ...whole, background: tint, mask: `url('${uri}') center / ${fit} no-repeat` })
    : element('img', { ...whole, 'object-fit': fit }, '', { src: uri })
}

/** The page of a browser that looks like the phone's screen. */
export function drawScreen(screen: Screen) {
  const boxes = screen.boxes()
  const layers: string[] = []

  const draw = (view: View): string => {
    const { tag, name, props, children } = view
    const box = boxes.get(tag)
    if (!box || props.display === 'none') return ''
    const inner = () => {
      const { lines } = box
      if (lines) return drawLines(view, lines, box, viewsIn(view).map(drawInText))
      if (/^RNSVGSvgView/.test(name)) return drawIcon(view, box)
      if (/Image(View)?$/.test(name)) return drawPicture(view)
      // Only the text that cuts out the shape is drawn, and not what fills it
      if (name === 'RNCMaskedView') return children.slice(0, 1).map(draw).join('')
      return children.map(draw).join('')
    }
    const [x, y] = screen.offsets.get(tag) ?? [0, 0]
    const content = x || y ? element('div', { inset: 0, translate: `${-x}px ${-y}px` }, inner()) : inner()
    const drawn = element('div', frameOf(view, box), drawBorder(view, box) + content, {
      title: `${name} ${tag}`,
    })
    if (!isLayer(view)) return drawn
    layers.push(drawn) // above all pages, and cut by none
    return ''
  }

  const drawInText = (view: View) => {
    const { width, height } = boxes.get(view.tag) ?? {}
    return element('b', { width, height }, draw(view))
  }

  const pages = screen.views().map(draw)
  const faces = Object.entries(fontFiles).map(
    ([name, file]) => `@font-face{font-family:${name};src:url(${pathToFileURL(resolve(file))})}`,
  )
  return `<!doctype html><meta charset="utf-8"><style>${faces.join('')}
    body { margin: 0; overflow: hidden; font-family: System }
    div, i, img, svg { position: absolute; box-sizing: border-box }
    p { margin: 0 }
    b { position: relative; display: inline-block; vertical-align: bottom }
  </style>${pages.join('')}${layers.join('')}`
}
