import type { Device } from '../device'
import { element } from './drawing-styles'

const FRONT = 1e6
const GREY = '#8a8a8e'

const SIGN = { position: 'static', width: 14, height: 14 }
const signs = [
  element('i', { ...SIGN, background: GREY, 'clip-path': 'polygon(100% 0, 0 50%, 100% 100%)' }),
  element('i', { ...SIGN, border: `2px solid ${GREY}`, 'border-radius': 7 }),
  element('i', { ...SIGN, border: `2px solid ${GREY}`, 'border-radius': 2 }),
]

/** The system's UI over the app: the open keyboard, and Android's navigation bar. */
export function drawSystem({ keyboard, screen }: Pick<Device, 'keyboard' | 'screen'>) {
  const { width, height, buttons } = screen.window
  const place = { left: 0, width, 'z-index': FRONT }
  const top = keyboard.top()
  const keys = element('div', { ...place, top, height: height - top, background: '#d1d3d9' })
  if (!buttons) return keys
  const row = { display: 'flex', 'justify-content': 'space-around', 'align-items': 'center' }
  return keys + element('div', { ...place, ...row, top: height - buttons, height: buttons }, signs.join(''))
}
