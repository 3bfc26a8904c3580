import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ExternalMediaRecord } from 'app/api/records/posts'
import type { Result } from 'app/api/result'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { until } from 'app/utils/testing/until'
import { LinkField } from './link-field'

type Validated = Result<{ externalMedia: ExternalMediaRecord }>

/** Renders the field. Its validations are pending until `answer` is called. */
function start() {
  const stores = RootStoreModel.create({}, new Environment())
  const answers: ((result: Validated) => void)[] = []
  const validate = jest
    .spyOn(stores.environment.api, 'validateUserMediaExternalUrl')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)))
  const onFound = jest.fn()
  const { unmount: close } = render(
    <RootStoreProvider value={stores}>
      <LinkField onFound={onFound} onFocusChange={() => {}} />
    </RootStoreProvider>,
  )
  return {
    close,
    onFound,
    getAsked: () => validate.mock.calls.map(([url]) => url),
    type: (value: string) => act(async () => void fireEvent.change(screen.getByRole('textbox'), { target: { value } })),
    answer: (result: Validated) => act(async () => answers.shift()?.(result)),
    getError: () => screen.queryByRole('alert')?.textContent,
  }
}

test('text typed during a validation is validated once, and only that result counts', async () => {
  const field = start()
  for (const text of ['https://y', 'https://you', 'https://youtu.be/owl']) await field.type(text)
  await field.answer({ kind: 'bad-request' })
  expect(field.getError()).toBeUndefined()
  await field.answer({ kind: 'ok', externalMedia: { type: 'youtube' } })
  expect(field.getAsked()).toEqual(['https://y', 'https://youtu.be/owl'])
  expect(field.onFound.mock.calls).toEqual([[{ type: 'youtube', url: 'https://youtu.be/owl' }]])
})

test('a refused link says why until it is removed', async () => {
  const field = start()
  await field.type('https://youtu.be/epic')
  await field.answer({ kind: 'content-too-large' })
  expect(field.getError()).toBe('Max file size is 500 MB.')
  await field.type('')
  expect(field.getError()).toBeUndefined()
})

test('a link whose validation timed out is checked again until its field closes', async () => {
  const field = start()
  await field.type('https://youtu.be/owl')
  await field.answer({ kind: 'timeout', temporary: true })
  expect(field.getError()).toBe('Invalid link, please try again')
  await until(() => field.getAsked().length === 2)
  field.close()
  await field.answer({ kind: 'ok', externalMedia: { type: 'youtube' } })
  expect(field.onFound).not.toHaveBeenCalled()
})
