import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/navigators/navigate'
import type { RouteParams } from 'app/navigators/routes'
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

test('a refused text stays, with the reason until it is changed', async () => {
  type Done = NonNullable<NonNullable<RouteParams['specialTextInputScreen']>['handleDone']>
  const handleDone = jest.fn<void, Parameters<Done>>((_text, setLoading, setErrorTx) => {
    setLoading(true)
    setErrorTx('common.somethingWentWrong')
  })
  const app = openApp()
  await app.do(() => navigationPush('specialTextInputScreen', { initialValue: 'Old', handleDone }))
  const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } })
  type('Taken')
  await app.do(() => fireEvent.click(screen.getByText('Done')))
  expect(screen.queryByText('Done')).toBeNull()
  expect(screen.getByRole('alert').textContent).toBeTruthy()

  await app.do(() => handleDone.mock.calls[0]?.[1](false))
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('Taken')
  expect(screen.getByText('Done')).toBeTruthy()
  type('Free')
  expect(screen.queryByRole('alert')).toBeNull()
})

test('a long text counts what is left, as its field does', async () => {
  const app = openApp()
  await app.do(() => navigationPush('specialTextInputScreen', { multiline: true, maxLength: 110 }))
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '12345678🦉' } })
  expect(screen.getByText('100 characters left')).toBeTruthy()
})
