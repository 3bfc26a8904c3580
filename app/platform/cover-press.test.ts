import { coverPress } from './cover-press'

window.PointerEvent ??= MouseEvent as typeof PointerEvent // unknown to the simulated browser

beforeAll(() => jest.useFakeTimers())
afterAll(() => jest.useRealTimers())

/** By the faked clock. */
const now = <Kind extends Event>(event: Kind) => Object.defineProperty(event, 'timeStamp', { value: performance.now() })

const press = (clientX: number, { detail = 1, pointerType = 'touch' } = {}) => {
  const onClick = jest.fn()
  document.body.onclick = onClick
  const types = detail ? ['pointerdown', 'mousedown', 'click'] : ['click']
  for (const type of types) {
    const event = new MouseEvent(type, { clientX, detail: type === 'pointerdown' ? 0 : detail, bubbles: true })
    document.body.dispatchEvent(Object.assign(now(event), { pointerType }))
  }
  return onClick.mock.calls.length > 0
}

it.each([
  ['the second press of a double press', { pause: 200, at: 105 }, false],
  ['the second click of a double click', { pause: 200, at: 100, detail: 2, pointerType: 'mouse' }, false],
  ['a quick click of its own', { pause: 50, at: 100, pointerType: 'mouse' }, true],
  ['a press on what is beside it', { pause: 100, at: 150 }, true],
  ['a later press', { pause: 450, at: 100 }, true],
  ['a click of the keyboard or a screen reader', { pause: 10, at: 0, detail: 0 }, true],
  ['a screen reader that claims to have pressed', { pause: 1100, at: 100, detail: 1 }, true],
])(
  'after a press that opened a page, %s',
  (_, { pause, at, ...kind }: { pause: number; at: number; detail?: number; pointerType?: string }, reaches) => {
    jest.advanceTimersByTime(5000)
    expect(press(100)).toBe(true)
    coverPress()
    jest.advanceTimersByTime(pause)
    expect(press(at, kind)).toBe(reaches)
  },
)

it.each([
  ['stays where it is', 'pressed', true],
  ['moves a little', 'row', true],
  ['is covered', 'opened', false],
] as const)('while a page opens late, a press on what %s counts', (_, clicked, counts) => {
  jest.advanceTimersByTime(5000)
  const elements = { row: document.createElement('div'), opened: document.createElement('div') }
  const pressed = elements.row.appendChild(document.createElement('span'))
  document.body.append(elements.row, elements.opened)
  pressed.dispatchEvent(now(new PointerEvent('pointerdown', { bubbles: true })))
  coverPress()
  const onClick = jest.fn()
  const target = clicked === 'pressed' ? pressed : elements[clicked]
  target.onclick = onClick
  target.dispatchEvent(now(new MouseEvent('click', { detail: 1, bubbles: true })))
  expect(onClick).toHaveBeenCalledTimes(counts ? 1 : 0)
})
