import { renderHook } from '@testing-library/react'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { startStores } from 'app/models/testing/start-stores'
import { createElement, type PropsWithChildren } from 'react'
import { useLobbyEntry } from './use-lobby-entry'

test('a lobby that failed to load is requested again before a new one is offered', async () => {
  const { local, signIn, signInElsewhere, stop, stores } = await startStores()
  const elsewhere = await signInElsewhere('ana')
  await elsewhere.lobbyStore.createLobby()
  await local.fail({ method: 'GET', path: '/lobby', status: 500, times: 2 })
  await signIn('ana')
  await stores.lobbyStore.getCurrentLobby()
  expect(stores.lobbyStore.isInLobby).toBe(false)

  const wrapper = ({ children }: PropsWithChildren) => createElement(RootStoreProvider, { value: stores }, children)
  const { result } = renderHook(useLobbyEntry, { wrapper })
  await result.current.enterLobby()
  expect(stores.lobbyStore).toMatchObject({ lobbyName: "Ana's Lobby", shouldOpenLobby: true })
  await stop()
})
