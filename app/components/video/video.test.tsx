import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { onGravity } from 'app/platform/device/gravity'
import { Video } from './video'

const mockStop = jest.fn()
jest.mock('app/platform/device/gravity', () => ({ onGravity: jest.fn(() => mockStop) }))

const Stack = createNativeStackNavigator()

function openVideos(...ids: string[]) {
  const rootStore = RootStoreModel.create({}, new Environment())
  const { contentStore } = rootStore
  const seen = jest.spyOn(rootStore.environment.api, 'setUserContentViewed').mockResolvedValue({ kind: 'ok' })
  const page = (shown: string[]) => (
    <RootStoreProvider value={rootStore}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="page">
            {() =>
              shown.map((id, at) => (
                <Video key={`${id} ${ids.length - shown.length + at}`} id={id} videoUrl="v" thumbnailImageUrl="t" />
              ))
            }
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </RootStoreProvider>
  )
  const { rerender } = render(page(ids))
  return { contentStore, seen, show: (...shown: string[]) => rerender(page(shown)) }
}

const isPlaying = (store: ReturnType<typeof openVideos>['contentStore'], id: string) =>
  store.videoContextModels.get(`${id}-`)?.isPlaying

test('only the chosen video plays, a pause stops all, and play chooses another', () => {
  const { contentStore, seen } = openVideos('one', 'two')
  act(() => contentStore.setPlayingMediaId('', 'one'))
  expect([isPlaying(contentStore, 'one'), isPlaying(contentStore, 'two')]).toEqual([true, false])
  expect(document.querySelectorAll('video')).toHaveLength(1)

  act(() => contentStore.setVideosPaused(true))
  expect(isPlaying(contentStore, 'one')).toBe(false)
  fireEvent.click(screen.getAllByLabelText('Play')[1] as HTMLElement)
  expect([isPlaying(contentStore, 'one'), isPlaying(contentStore, 'two')]).toEqual([false, true])
  expect(seen.mock.calls).toEqual([
    ['user-media', 'one'],
    ['user-media', 'two'],
  ])
})

test('unmounting one of two players of a video keeps the other’s state', () => {
  const { contentStore, show } = openVideos('one', 'one')
  act(() => contentStore.setPlayingMediaId('', 'one'))
  show('one')
  expect(isPlaying(contentStore, 'one')).toBe(true)
  show()
  expect(contentStore.videoContextModels.size).toBe(0)
})

test('the motion sensors run only while a video is full-screen', async () => {
  const { contentStore } = openVideos('one')
  act(() => contentStore.setPlayingMediaId('', 'one'))
  fireEvent.click(screen.getByLabelText('Video controls'))
  expect(onGravity).not.toHaveBeenCalled()
  fireEvent.click(screen.getByLabelText('Full screen'))
  expect(onGravity).toHaveBeenCalledTimes(1)
  expect(mockStop).not.toHaveBeenCalled()
  fireEvent.click(screen.getByLabelText('Back'))
  await waitFor(() => expect(mockStop).toHaveBeenCalledTimes(1))
})
