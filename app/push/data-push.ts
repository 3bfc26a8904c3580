import type { RootStore } from 'app/models/root-store/root-store'
import { latestOnly } from 'app/utils/latest-only'
import { wait } from 'app/utils/wait'
import { BURST_PAUSE, type NotificationPress, reloadEventTeam } from './notification-kinds'

type Handler = (push: NotificationPress) => unknown

const refreshLobby: Handler = ({ rootStore }) => rootStore.lobbyStore.getCurrentLobby()
const openNewLobby: Handler = ({ rootStore }) => rootStore.lobbyStore.openNewLobby()

const staleGroups = new Set<string>()
const reloadGroups = latestOnly(async ({ groupStore }: RootStore) => {
  const ids = [...staleGroups]
  staleGroups.clear()
  await Promise.all(ids.map(groupStore.refreshGroup))
  await wait(BURST_PAUSE)
})

const handlers: Record<string, Handler | undefined> = {
  lobby_leave: refreshLobby,
  lobby_update: refreshLobby,
  lobby_request_accept: openNewLobby,
  group_updated: ({ notificationData: { group_id = '' }, rootStore }) => {
    staleGroups.add(group_id)
    return reloadGroups(rootStore)
  },
  game_preferences_updated: ({ notificationData: { game_id = '' }, rootStore: { gameStore } }) =>
    gameStore.currentGame?.id === game_id && gameStore.fetchGamePreferences(game_id),
  login_code_game_confirm: ({ rootStore }) => rootStore.gameConnectStore.gameConnectSuccess(),
  login_code_game_deny: ({ rootStore }) => rootStore.gameConnectStore.gameConnectDeny(),
  lfg_matchup_success: async ({ rootStore: { lfgStore } }) => {
    void lfgStore.refreshCurrentLFGEvent()
    await lfgStore.enterLobby()
  },
  event_team_updated: ({ notificationData, rootStore }) => reloadEventTeam(rootStore, notificationData),
  event_results_updated: ({ notificationData: { event_id = '' }, rootStore }) =>
    rootStore.eventStore.getEvent(event_id)?.setLatestResultsDatapushTimestamp(new Date()),
}

/** Handles silent push messages: they update stores, and some open the lobby. */
export const handleDataPush = (push: NotificationPress) =>
  void handlers[push.notificationData.data_push_type ?? '']?.(push)
