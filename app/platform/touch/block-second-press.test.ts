import { blockSecondPress } from './block-second-press'

window.PointerEvent ??= MouseEvent as typeof PointerEvent // unknown to the simulated browser

beforeAll(() => jest.useFakeTimers())
afterAll(() => jest.useRealTimers())

const press = (clientX: number, { detail = 1, pointerType = 'touch' } = {}) => {
  const onClick = jest.fn()
  document.body.onclick = onClick
  const types = detail ? ['pointerdown', 'mousedown', 'click'] : ['click']
  for (const type of types) {
    const event = new MouseEvent(type, { clientX, detail: type === 'pointerdown' ? 0 : detail, bubbles: true })
    Object.defineProperty(event, 'timeStamp', { value: performance.now() })
    document.body.dispatchEvent(Object.assign(event, { pointerType }))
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
    blockSecondPress()
    jest.advanceTimersByTime(pause)
    expect(press(at, kind)).toBe(reaches)
  },
)

it.each([
  ['stays where it is', true],
  ['is covered', false],
])('while a page opens late, a press on an element that %s counts: %s', (_, isSame) => {
  jest.advanceTimersByTime(5000)
  const [pressed, opened] = [document.createElement('button'), document.createElement('button')]
  document.body.append(pressed, opened)
  pressed.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
  blockSecondPress()
  const click = new MouseEvent('click', { detail: 1, bubbles: true })
  Object.defineProperty(click, 'timeStamp', { value: performance.now() })
  const onClick = jest.fn()
  const target = isSame ? pressed : opened
  target.onclick = onClick
  target.dispatchEvent(click)
  expect(onClick).toHaveBeenCalledTimes(isSame ? 1 : 0)
})
