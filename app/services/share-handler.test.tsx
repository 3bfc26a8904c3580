import { StackActions } from '@react-navigation/native'
import { act, render } from '@testing-library/react'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { signedIn } from 'app/navigators/testing/open-app'
import { useSharedText } from 'app/platform/sharing/shared-text'
import { applySnapshot } from 'mobx-state-tree'
import { ShareHandler } from './share-handler'

jest.mock('app/platform/sharing/shared-text')

afterEach(() => jest.useRealTimers())

const clip = { type: 'youtube', videoUrl: 'https://youtu.be/owl', imageUrl: null }

test('a share waits for the sign-in, then opens the composer once', async () => {
  jest.useFakeTimers()
  const rootStore = RootStoreModel.create({}, new Environment())
  const validate = jest.spyOn(rootStore.environment.api, 'validateUserMediaExternalUrl')
  validate.mockResolvedValue({ kind: 'ok', externalMedia: clip })
  const dispatch = jest.fn()
  render(<ShareHandler rootStore={rootStore} navigationRef={{ current: { dispatch } as never }} />)

  const [onShared] = jest.mocked(useSharedText).mock.lastCall ?? []
  onShared?.('Watch https://youtu.be/owl now, and https://youtu.be/two')
  const goThrough = async (state: object) => {
    act(() => applySnapshot(rootStore, state))
    await act(() => jest.advanceTimersByTimeAsync(1400))
  }
  await goThrough({})
  expect(validate).not.toHaveBeenCalled()
  for (const state of [signedIn, {}, signedIn]) await goThrough(state)

  expect(validate.mock.calls).toEqual([['https://youtu.be/owl']])
  const { type, ...media } = clip
  const shareObject = { share_type: type, data: { url: 'https://youtu.be/owl', ...media } }
  expect(dispatch.mock.calls).toEqual([[StackActions.push('createPostScreen', { entryPoint: 'share', shareObject })]])
})
