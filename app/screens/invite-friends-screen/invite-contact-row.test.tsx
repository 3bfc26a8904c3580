import { fireEvent, render, screen } from '@testing-library/react'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { openOutside } from 'app/platform/links/links'
import { InviteContactRow } from './invite-contact-row'

jest.mock('app/platform/links/links', () => ({ openOutside: jest.fn() }))
jest.mock('app/dialogs/alerts')

const invited = jest.fn()

beforeEach(() => void jest.useFakeTimers())

function pressInvite() {
  const contact = { firstName: '', lastName: 'Kim', phoneCountryCode: '44', phoneNumber: '2079460018' }
  render(
    <RootStoreProvider value={RootStoreModel.create({}, new Environment())}>
      <InviteContactRow {...contact} showPhoneNumber areFriends={false} isInvited={false} onInvited={invited} />
    </RootStoreProvider>,
  )
  screen.getByText('2079460018')
  const button = screen.getByRole('button', { name: 'Invite Kim' })
  fireEvent.click(button)
  fireEvent.click(button)
}

test('a double press opens one message, to the number with its country code', async () => {
  pressInvite()
  expect(openOutside).toHaveBeenCalledWith(expect.stringMatching(/^sms:\+442079460018\?body=Join/))
  await jest.advanceTimersByTimeAsync(5000)
  expect(openOutside).toHaveBeenCalledTimes(1)
  expect(invited).toHaveBeenCalledTimes(1)
})

test('if no app can send the message, an alert shows and nobody counts as invited', async () => {
  jest.mocked(openOutside).mockRejectedValueOnce(new Error('No app'))
  invited.mockClear()
  pressInvite()
  await jest.advanceTimersByTimeAsync(0)
  expect(invited).not.toHaveBeenCalled()
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
})
