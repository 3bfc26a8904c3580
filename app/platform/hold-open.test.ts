import { holdOpen, isHeldOpen, untilFree } from './hold-open'

beforeAll(() => jest.useFakeTimers())
afterAll(() => jest.useRealTimers())

const isAsked = () => !window.dispatchEvent(new Event('beforeunload', { cancelable: true }))

test('browsers ask before they close the page, as long as one thing is held', () => {
  expect(isAsked()).toBe(false)
  const [releaseText, releasePhoto] = [holdOpen(), holdOpen()]
  releaseText()
  releaseText()
  expect([isHeldOpen(), isAsked()]).toEqual([true, true])
  releasePhoto()
  expect([isHeldOpen(), isAsked()]).toEqual([false, false])
})

test('what is sent right after its page has closed is waited for, too', async () => {
  const onFree = jest.fn()
  const releasePage = holdOpen()
  void untilFree().then(onFree)
  await jest.advanceTimersByTimeAsync(60_000)
  releasePage()
  await jest.advanceTimersByTimeAsync(500)
  const releaseUpload = holdOpen()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(onFree).not.toHaveBeenCalled()
  releaseUpload()
  await jest.advanceTimersByTimeAsync(1000)
  expect(onFree).toHaveBeenCalled()
})
