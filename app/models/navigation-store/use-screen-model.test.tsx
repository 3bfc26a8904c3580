import { NavigationRouteContext } from '@react-navigation/native'
import { render, screen } from '@testing-library/react'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { StrictMode } from 'react'
import { Environment } from '../environment'
import { RootStoreModel } from '../root-store/root-store'
import { RootStoreProvider } from '../root-store/root-store-context'
import { useParentScreenModel, useScreenModel } from './use-screen-model'

const Tab = () => useParentScreenModel('Community').communityId

const Community = () => {
  useScreenModel('Community', 'night-owls')
  return (
    <>
      <Tab />
      <NavigationRouteContext value={{ key: 'feed-1', name: 'feed', params: { parentKey: 'community-1' } }}>
        , <Tab />
      </NavigationRouteContext>
    </>
  )
}

test('a screen and its tabs share a model, from the first render until the screen closes', async () => {
  const rootStore = RootStoreModel.create({}, new Environment())
  const getModel = () => rootStore.navigationStore.getCommunityScreenFromKey('community-1')
  // Strict mode runs all effects twice, as a hot reload does.
  const { unmount } = render(
    <StrictMode>
      <RootStoreProvider value={rootStore}>
        <NavigationRouteContext value={{ key: 'community-1', name: 'communityScreen' }}>
          <Community />
        </NavigationRouteContext>
      </RootStoreProvider>
    </StrictMode>,
  )
  screen.getByText('night-owls, night-owls')
  const model = getModel()
  await wait(10) // nothing removes it
  expect(model).toBeDefined()
  expect(getModel()).toBe(model)
  unmount()
  await until(() => !getModel())
})
