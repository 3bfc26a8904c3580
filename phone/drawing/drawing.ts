import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import type { Device } from '../device'
import type { Box } from '../views/box'
import { fontFiles, fontOf } from '../views/fonts'
import { shownIn, windowsIn } from '../views/native-views'
import { type Line, largestIn, type Run, viewsIn } from '../views/text-lines'
import { isField, isLayer, isText, type View } from '../views/view'
import { drawIcon } from './drawing-icons'
import { colorOf, drawBorder, element, frameOf, written } from './drawing-styles'
import { drawSystem } from './drawing-system'

/** Views within a text are drawn separately, and leave a gap here. */
const drawRun = ({ text, look, width }: Run, lineHeight: number) =>
  element(
    'span',
    {
      ...(!text && { display: 'inline-block', width }),
      font: `${look.size}px/${lineHeight}px ${look.family}, System`,
      color: colorOf(look.color),
      'letter-spacing': look.spacing || undefined,
      'text-decoration': look.decoration,
    },
    written(text),
  )

/** If a line is too low for its font, phones let the glyphs overflow only at the top, CSS on both sides. */
const drawLine = ({ runs, height }: Line) => {
  const largest = largestIn(runs)
  const { family = '', size = 0 } = largest?.look ?? {}
  const { ascent, descent } = fontOf(family)
  const top = Math.min(0, height - (ascent + descent) * size) / 2
  const letters = runs.map((run) => drawRun(run, run === largest ? height : 0))
  return element('p', { height, top, 'line-height': 0 }, letters.join(''))
}

const drawLines = (view: View, lines: Line[], { width, height, padding, border }: Box) => {
  const [left = 0, top = 0, right = 0, bottom = 0] = padding.map((space, side) => space + (border[side] ?? 0))
  const isAtTop = isText(view) || /Multiline/.test(view.name) // iOS only: Android's fields centre their text
  const place = view.props.textAlignVertical ?? (isAtTop ? 'top' : 'center')
  return element(
    'div',
    {
      left,
      top,
      width: width - left - right,
      height: height - top - bottom,
      display: 'grid',
      overflow: isField(view) ? 'hidden' : undefined,
      'align-content': place === 'center' ? 'center' : 'start',
      'text-align': String(view.props.textAlign ?? 'left'),
      'white-space': 'pre',
    },
    lines.map(drawLine).join(''),
  )
}

/** `source` is one picture, or several for the phone to choose from: this draws the first. */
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

const drawSwitch = ({ props }: View) => {
  const isOn = Boolean(props.value ?? props.on)
  const track = colorOf(isOn ? (props.onTintColor ?? props.trackColorForTrue) : props.trackColorForFalse) ?? '#e9e9ea'
  const knob = element('i', { inset: 2, left: isOn ? 22 : 2, width: 27, 'border-radius': 14, background: 'white' })
  return element('i', { inset: 0, width: 51, height: 31, 'border-radius': 16, background: track }, knob)
}

/** Returns an HTML page that looks like the phone's screen. */
export function drawScreen(phone: Pick<Device, 'keyboard' | 'platform' | 'screen'>) {
  const { platform, screen } = phone
  const boxes = screen.boxes()

  const draw = (view: View): string => {
    const { tag, name } = view
    const children = shownIn(view)
    const box = boxes.get(tag)
    if (!box) return ''
    const inner = () => {
      const { lines } = box
      if (lines) return drawLines(view, lines, box) + viewsIn(view).map(draw).join('')
      if (/Switch$/.test(name)) return drawSwitch(view)
      if (/^RNSVGSvgView/.test(name)) return drawIcon(view, box)
      if (/Image(View)?$/.test(name)) return drawPicture(view)
      // Draws only the mask, which is a text, and not the content that it cuts out
      if (name === 'RNCMaskedView') return children.slice(0, 1).map(draw).join('')
      return children.map(draw).join('')
    }
    const [x, y] = screen.offsets.get(tag) ?? [0, 0]
    const content = x || y ? element('div', { inset: 0, translate: `${-x}px ${-y}px` }, inner()) : inner()
    const place = isLayer(view) ? { ...box, x: 0, y: 0 } : box // it has a window of its own
    return element('div', frameOf(view, place, platform), content + drawBorder(view, box), { title: `${name} ${tag}` })
  }

  const windows = windowsIn(screen.views()).map(draw)
  const faces = Object.entries(fontFiles).map(
    ([name, file]) => `@font-face{font-family:${name};src:url(${pathToFileURL(resolve(file))})}`,
  )
  return `<!doctype html><meta charset="utf-8"><style>${faces.join('')}
    body { margin: 0; overflow: hidden; font-family: System }
    div, i, img, svg { position: absolute; box-sizing: border-box }
    p { position: relative; margin: 0 }
  </style>${windows.join('')}${drawSystem(phone)}`
}
