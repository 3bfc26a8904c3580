import { fireEvent, screen } from '@testing-library/react'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { cast } from 'mobx-state-tree'
import { EventRequirementFullTeamPanel } from './full-team-panel'

jest.mock('app/dialogs/alerts')

const requirement = { id: 'team', event_id: 'duo', type: 'full-team', team_size: 2 }
const event = { id: 'duo', name: 'Duo', event_type: '', img_url: '', details: '', archived: 0 }
const team = { id: 'owls', name: 'Owls', event_id: 'duo', team_size: 2, role: null, members: [] }
const invitation = { id: 'invite', event_team_id: 'owls', from_user_id: 'ben', to_user_id: 'ana', status: 'pending' }

async function openPanel(answer: { kind: 'server' } | { kind: 'ok'; invites: [] }, onPress?: () => void) {
  const app = openApp()
  const { environment, eventStore } = app.rootStore
  Object.assign(screens, {
    eventDetailsScreen: () => <EventRequirementFullTeamPanel requirement={cast(requirement)} onPress={onPress} />,
    eventRequirementsScreen: () => <p>Entry Requirements</p>,
    joinTeamScreen: () => <p>Invitations</p>,
  })
  jest.spyOn(environment.api, 'fetchEventCurrentTeam').mockResolvedValue({ kind: 'not-found' })
  const ask = jest.spyOn(environment.api, 'fetchEventTeamPendingInvites').mockResolvedValue(answer)
  eventStore.addEvent({ ...event, requirements: [requirement] })
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'duo' }))
  const invite = () => ask.mockResolvedValue({ kind: 'ok', invites: [{ ...invitation, eventTeam: team }] })
  return { app, ask, invite }
}

test('an invited user isn’t sent to create a team when invitations fail to load', async () => {
  const { app, invite } = await openPanel({ kind: 'server' })
  const press = () => app.do(() => fireEvent.click(screen.getByRole('button', { name: /Full Team/ })))

  expect(generalErrorAlert).not.toHaveBeenCalled()
  await press()
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
  expect(app.getPages().at(-1)).toBe('eventDetailsScreen')

  invite()
  await press()
  screen.getByText('Invitations')
})

test('an invitation shows without a press even if the first request is lost', async () => {
  const { invite } = await openPanel({ kind: 'server' })
  invite()
  await screen.findByText('Invite(s) Pending', {}, { timeout: 10_000 })
})

test('an invitation that arrives in the background shows on return, even if the first request is lost', async () => {
  const { ask, invite } = await openPanel({ kind: 'ok', invites: [] })
  invite()
  ask.mockResolvedValueOnce({ kind: 'server' })
  const isShown = jest.spyOn(document, 'visibilityState', 'get')
  for (const state of ['hidden', 'visible'] as const) {
    isShown.mockReturnValue(state)
    document.dispatchEvent(new Event('visibilitychange'))
  }
  await screen.findByText('Invite(s) Pending', {}, { timeout: 10_000 })
})

test('a press opens an invitation that has come since the page loaded', async () => {
  const { app, invite } = await openPanel({ kind: 'ok', invites: [] })
  invite()
  await app.do(() => fireEvent.click(screen.getByRole('button', { name: /Full Team/ })))
  screen.getByText('Invitations')
})

test('on the event’s page, a press opens the invitation above all requirements', async () => {
  const { app, invite } = await openPanel({ kind: 'server' }, () => {
    navigationPush('eventRequirementsScreen', { eventId: 'duo' })
  })
  invite()
  await screen.findByText('Invite(s) Pending', {}, { timeout: 10_000 })
  await app.do(() => fireEvent.click(screen.getByRole('button', { name: /Full Team/ })))
  expect(app.getPages().slice(-2)).toEqual(['eventRequirementsScreen', 'joinTeamScreen'])
})
