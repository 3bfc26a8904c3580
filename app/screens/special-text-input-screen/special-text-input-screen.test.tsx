import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/navigators/navigate'
import { openApp } from 'app/navigators/testing/open-app'

test.each([
  ['unchanged', 'Old', 0],
  ['emptied', '', 0],
  ['new', 'New', 1],
])('a text that is %s: handed over only when there is something to save', async (_, text, times) => {
  const app = openApp()
  const handleDone = jest.fn()
  await app.do(() => navigationPush('specialTextInputScreen', { initialValue: 'Old', handleDone }))
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } })
  await app.do(() => fireEvent.click(screen.getByText('Done')))
  expect(handleDone).toHaveBeenCalledTimes(times)
  expect(app.getPages()).toHaveLength(1 + times) // whoever saves it closes the page
})

test('after a restart nobody waits for the text: the page closes', async () => {
  const app = openApp()
  await app.do(() => navigationPush('specialTextInputScreen', {}))
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'New' } })
  await app.do(() => fireEvent.click(screen.getByText('Done')))
  expect(app.getPages()).toHaveLength(1)
})
