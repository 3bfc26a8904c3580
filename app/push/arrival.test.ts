import { startStores } from 'app/models/testing/start-stores'
import { resetVoiceService, whoIsIn } from 'app/models/testing/voice-service'
import { until } from 'app/utils/testing/until'
import { onRemoteMessage } from './arrival'

jest.mock('app/platform/voice/voice', () => require('app/models/testing/voice-service'))
afterEach(resetVoiceService)

test('a kicked member leaves the call at once, even if the lobby can’t be loaded', async () => {
  const app = await startStores()
  await app.signIn('ana')
  const { lobbyStore, voiceStore } = app.stores
  await lobbyStore.createLobby()
  await lobbyStore.getLobbyDmContextId()
  await voiceStore.joinVoice(lobbyStore.dmContextId)
  expect(whoIsIn(lobbyStore.dmContextId)).toEqual(['user-ana'])

  await app.local.fail({ method: 'GET', path: '/lobby', status: 500, times: 9 })
  onRemoteMessage({ data: { notification_type: 'lobby_kick' } }, app.stores, undefined)
  expect([voiceStore.inVoice, whoIsIn(lobbyStore.dmContextId)]).toEqual([false, []])
  await app.stop()
})

test('a team that is open shows who has just joined it', async () => {
  const id = 'event-duo-night'
  const app = await startStores()
  await app.local.reset('full')
  await app.signIn('ana')
  const { eventStore } = app.stores
  await eventStore.fetchEvent(id)
  const event = eventStore.getEvent(id)
  await event?.createEventTeam('Owls')
  await event?.currentTeam?.inviteEventTeamUsers(['user-ben'])

  const { api } = (await app.signInElsewhere('ben')).environment
  const answer = await api.fetchEventTeamPendingInvites(id)
  await api.acceptEventTeamInvite((answer.kind === 'ok' && answer.invites?.[0]?.id) || '')
  onRemoteMessage({ data: { notification_type: 'event_team_full', event_id: id } }, app.stores, undefined)
  await until(() => event?.currentTeam?.memberCount === 2 && event.hasUserJoined === true)
  await app.stop()
})

test('a push message about a found group shows the group', async () => {
  const app = await startStores()
  await app.local.matchmaking({ aloneMs: 0 })
  await app.signIn('ana')
  const { gameStore, lfgStore } = app.stores
  await gameStore.getUserGames()
  gameStore.setCurrentGame('valorant-id')
  await until(() => !!gameStore.currentGamePreferences)
  await lfgStore.createLFGEvent()
  onRemoteMessage({ data: { notification_type: 'lfg_matchup_found' } }, app.stores, undefined)
  await until(() => lfgStore.isGroupFound)
  await app.stop()
})

test('a chat message loads its chat, and the alerts only if it comes from support', async () => {
  const app = await startStores()
  await app.signIn('ana')
  const { directMessageStore, environment } = app.stores
  const chat = 'chat-ana-ben'
  await until(() => directMessageStore.getContext(chat) !== null)
  const askForAlerts = jest.spyOn(environment.api, 'getNotificationsPinned')
  await (await app.signInElsewhere('ben')).environment.api.sendDM(chat, 'Hello?')
  const data = { notification_type: 'new_direct_message', object_type: 'direct-message-context', object_id: chat }
  onRemoteMessage({ data }, app.stores, undefined)
  await until(() => directMessageStore.getContext(chat)?.newest.text === 'Hello?')
  expect(askForAlerts).not.toHaveBeenCalled()
  const fromSupport = { ...data, notification_type: 'new_direct_message_admin_support' }
  onRemoteMessage({ data: fromSupport }, app.stores, undefined)
  await until(() => askForAlerts.mock.calls.length > 0)
  await app.stop()
})
