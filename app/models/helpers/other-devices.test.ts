import { until } from 'app/utils/testing/until'
import type { Event } from '../event-store/event'
import type { RootStore } from '../root-store/root-store'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana', 'full')

const ben = () => app.signInElsewhere('ben')

const open = async ({ eventStore }: RootStore, id: string) => {
  await eventStore.fetchEvent(id)
  const event = eventStore.getEvent(id) as Event
  await Promise.all([event.fetchCurrentTeam(), event.fetchEventTeamPendingInvites()])
  return event
}
const DUO = 'event-duo-night'

const prepareSearch = async ({ gameStore }: RootStore) => {
  await gameStore.getUserGames()
  gameStore.setCurrentGame('valorant-id')
  await until(() => !!gameStore.currentGamePreferences)
}

/** Something that Ana does on both devices. `prepare` makes it possible, and `load` loads what a device shows. */
type Case<Given, Shown> = {
  prepare?: (stores: RootStore) => Promise<Given>
  load?: (stores: RootStore) => Promise<Shown>
  make: (stores: RootStore, given: Given, shown: Shown) => Promise<{ kind: string } | undefined>
}
const can = <Given = undefined, Shown = undefined>(one: Case<Given, Shown>) => one as Case<unknown, unknown>

test.each([
  [
    'handing a community over',
    can({
      prepare: ({ communitySettingsStore: store }) =>
        store.changeCommunityMemberRole('healers-union', [{ user_id: 'user-cara', role: 'admin' }]),
      load: async ({ communitySettingsStore: store }) => store.setCommunity('healers-union'),
      make: ({ communitySettingsStore: store }) => store.transferOwnership('healers-union', 'user-cara'),
    }),
  ],
  ['founding a team', can({ load: (stores) => open(stores, DUO), make: (_, __, duo) => duo.createEventTeam('Owls') })],
  [
    'dissolving a team',
    can({
      prepare: async (stores) => (await open(stores, DUO)).createEventTeam('Owls'),
      load: (stores) => open(stores, DUO),
      make: (_, __, duo) => duo.deleteEventTeam(duo.currentTeam?.id ?? ''),
    }),
  ],
  [
    'choosing a public team',
    can({
      load: async (stores) => {
        const event = await open(stores, 'event-two-sides')
        await until(() => event.publicTeamOptions.length > 0)
        return event
      },
      make: (_, __, event) =>
        event.chooseEventPublicTeam(event.publicTeamRequirement?.id ?? '', event.publicTeamOptions[0]?.id ?? ''),
    }),
  ],
  [
    'accepting a friend request',
    can({
      load: async ({ friendsStore }) => {
        await until(() => friendsStore.friendRequests.size > 0)
        return [...friendsStore.friendRequests.values()].find(({ userId }) => userId !== 'user-ana')?.id ?? ''
      },
      make: ({ friendsStore }, _, id) => friendsStore.acceptFriendRequest(id),
    }),
  ],
  [
    'leaving a group',
    can({
      load: ({ groupStore }) => groupStore.getUserGroups(),
      make: ({ groupStore }) => groupStore.leaveGroup('night-shift'),
    }),
  ],
  [
    'accepting an invitation to a lobby',
    can({
      prepare: async () => {
        const { lobbyStore } = await ben()
        await lobbyStore.createLobby()
        await lobbyStore.requestLobby({ userIds: ['user-ana'] })
        await lobbyStore.fetchLobbyRequests()
        return lobbyStore.lobbyRequests[0]?.lobby_request_id ?? ''
      },
      make: ({ lobbyStore }, id) => lobbyStore.acceptLobbyRequest(id),
    }),
  ],
  ['starting a search', can({ load: prepareSearch, make: ({ lfgStore }) => lfgStore.createLFGEvent() })],
  [
    'choosing roles for a search',
    can({
      prepare: async ({ lobbyStore }) => {
        const leader = await ben()
        await leader.lobbyStore.createLobby()
        await lobbyStore.joinOpenLobby(leader.lobbyStore.lobby?.id ?? '')
        await prepareSearch(leader)
        await leader.lfgStore.createLFGEvent()
      },
      load: async (stores) => {
        await prepareSearch(stores)
        await stores.lfgStore.getCurrentLFGEvent()
      },
      make: ({ gameStore, lfgStore }) => gameStore.saveMemberGamePreferences(lfgStore.currentLFGEvent?.id ?? ''),
    }),
  ],
])('%s succeeds if another device did it first', async (_, { prepare, load, make }) => {
  const given = await prepare?.(app.stores)
  const devices = [app.stores, await app.signInElsewhere('ana')]
  const shown = await Promise.all(devices.map((stores) => load?.(stores)))
  for (const [at, stores] of devices.entries())
    expect(await make(stores, given, shown[at])).toMatchObject({ kind: 'ok' })
})
