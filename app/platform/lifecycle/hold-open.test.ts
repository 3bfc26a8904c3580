import { holdOpen, isHeldOpen } from './hold-open'

const isAsked = () => !window.dispatchEvent(new Event('beforeunload', { cancelable: true }))

test('browsers ask before they close the page, as long as anything holds it open', () => {
  expect(isAsked()).toBe(false)
  const [releaseText, releasePhoto] = [holdOpen(), holdOpen()]
  releaseText()
  releaseText()
  expect([isHeldOpen(), isAsked()]).toEqual([true, true])
  releasePhoto()
  expect([isHeldOpen(), isAsked()]).toEqual([false, false])
})
