import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import type { Result } from 'app/api/result'
import { BottomSheetProvider } from 'app/design-system/components/molecules/bottom-sheet'
import { SheetHost } from 'app/design-system/components/molecules/bottom-sheet/sheet-host'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { navigationPush } from 'app/go-to/navigate'
import { setRootNavigation } from 'app/go-to/root-navigation'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import type { RouteParams } from 'app/navigators/routes'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { CreatePostScreen } from './create-post-screen'

jest.mock('app/dialogs/alerts')

type Uploaded = Result<{ mediaFileObject: { id: string } }>

const posted = { kind: 'ok', mediaFileObject: { id: 'post' } } as const
const Stack = createNativeStackNavigator<RouteParams>()
const Page = () => null

/** Opens the page above the home page and types a text. Uploads are pending until `answer` is called. */
async function startWriting() {
  const rootStore = RootStoreModel.create({ userStore: { id: 'user-ana', username: 'ana' } }, new Environment())
  RootStoreSingleton.setRootStore(rootStore)
  const { api } = rootStore.environment
  const answers: ((result: Uploaded) => void)[] = []
  const upload = jest
    .spyOn(api, 'postMedia')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)))
  jest.spyOn(api, 'setupUserMediaTags').mockResolvedValue({ kind: 'ok' })
  jest.spyOn(api, 'updateUserMedia').mockResolvedValue({ kind: 'ok' } as never)
  jest.spyOn(api, 'fetchUserMedia').mockResolvedValue({ kind: 'ok', data: { media: [], pagination: {} } } as never)

  const navigation = createNavigationContainerRef<ReactNavigation.RootParamList>()
  setRootNavigation(navigation)
  render(
    <RootStoreProvider value={rootStore}>
      <BottomSheetProvider host={SheetHost}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="homeStack" component={Page} />
            <Stack.Screen name="createPostScreen" component={CreatePostScreen} />
            <Stack.Screen name="alertScreen" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </BottomSheetProvider>
    </RootStoreProvider>,
  )
  const perform = (what: () => unknown) => act(async () => void (await what()))
  await perform(() => navigationPush('createPostScreen'))
  const field = screen.getByPlaceholderText('Type Something...')
  await perform(() => fireEvent.change(field, { target: { value: ' Hello ' } }))
  return {
    getText: () => rootStore.mediaStore.createPostScreenTextWithEntities.text,
    mediaStore: rootStore.mediaStore,
    navigationStore: rootStore.navigationStore,
    upload,
    perform,
    goBack: () => perform(() => navigation.goBack()),
    /** Presses a button of the last alert. */
    reply: (tx: string) => {
      const { buttons } = jest.mocked(showGeneralAlert).mock.lastCall?.[0] ?? {}
      return perform(() => buttons?.find((button) => button.tx === tx)?.onPress?.())
    },
    answer: (result: Uploaded) => perform(() => answers.shift()?.(result)),
    getPages: () => navigation.getRootState()?.routes.map(({ name }) => name),
  }
}

/** A page whose post is being sent. */
async function startPosting() {
  const page = await startWriting()
  const button = screen.getByText('Post')
  await page.perform(() => {
    fireEvent.click(button)
    fireEvent.click(button)
  })
  expect(page.upload).toHaveBeenCalledTimes(1)
  return page
}

beforeEach(() => jest.clearAllMocks())

test('leaving a half-written post needs confirmation', async () => {
  const { getPages, goBack, reply, getText } = await startWriting()
  await goBack()
  expect(getPages()).toEqual(['homeStack', 'createPostScreen'])
  await reply('common.cancel')
  expect(getText()).toBe(' Hello ')
  await goBack()
  await reply('common.leave')
  expect(getPages()).toEqual(['homeStack'])
})

test('a finished post closes its page and opens the profile; the next one starts empty', async () => {
  const { answer, getPages, perform, getText } = await startPosting()
  await answer(posted)
  expect(getPages()).toEqual(['homeStack'])
  await perform(() => until(() => getPages()?.join() === 'homeStack,homeStack'))
  expect(getText()).toBe('')
})

test('a user who left the page during the upload isn’t taken to the profile', async () => {
  const { answer, getPages, goBack, perform } = await startPosting()
  await goBack()
  await answer(posted)
  await perform(() => wait(900)) // longer than the profile takes to open
  expect(getPages()).toEqual(['homeStack'])
})

test('a page opened during the upload stays, and the sent post’s page below it closes', async () => {
  const { answer, getPages, perform } = await startPosting()
  await perform(() => navigationPush('alertScreen'))
  await answer(posted)
  await perform(() => wait(900)) // longer than the profile takes to open
  expect(getPages()).toEqual(['homeStack', 'alertScreen'])
})

test('a post written during another’s upload keeps its text, and doesn’t change the other', async () => {
  const { answer, getPages, goBack, getText, mediaStore, perform, reply } = await startPosting()
  await perform(() => navigationPush('createPostScreen', { entryPoint: 'share' }))
  expect(getText()).toBe('')
  await goBack()
  expect(getText()).toBe('Hello')

  await perform(() => navigationPush('createPostScreen'))
  await perform(() => mediaStore.createPostScreenTextWithEntities.setText('Another one'))
  await answer(posted)
  expect(getPages()).toEqual(['homeStack', 'createPostScreen'])
  expect(getText()).toBe('Another one')
  await goBack()
  await reply('common.leave')
  expect(getText()).toBe('')
})

test('a failure after the page was closed offers to resend the same post', async () => {
  const { answer, goBack, reply, upload } = await startPosting()
  await goBack()
  await answer({ kind: 'server' })
  await reply('common.tryAgain')
  expect(upload.mock.calls.map(([{ text }]) => text)).toEqual(['Hello', 'Hello'])
})

test('a post that failed after its page was closed reopens with the same text and key', async () => {
  const { answer, getPages, goBack, perform, reply, getText, upload } = await startPosting()
  await goBack()
  await answer({ kind: 'server' })
  expect(jest.mocked(showGeneralAlert).mock.lastCall?.[0].titleTx).toBe('createPostScreen.waits')
  await reply('common.cancel')
  await perform(() => navigationPush('createPostScreen', { entryPoint: 'group', groupId: 'group' }))
  expect(getText()).toBe('')
  await goBack()

  await perform(() => navigationPush('createPostScreen'))
  expect(getText()).toBe('Hello')
  await perform(() => fireEvent.click(screen.getByText('Post')))
  const [first, second] = upload.mock.calls.map(([{ text, key }]) => [text, key])
  expect(second).toEqual(first)
  await answer(posted)
  await perform(() => until(() => getPages()?.join() === 'homeStack,homeStack'))
  await perform(() => navigationPush('createPostScreen'))
  expect(getText()).toBe('')
})

test('a post that lacks only its tags isn’t reported as waiting, nor reopened', async () => {
  const { answer, goBack, mediaStore, perform, getText } = await startPosting()
  jest.spyOn(mediaStore.environment.api, 'setupUserMediaTags').mockResolvedValue({ kind: 'forbidden' })
  await goBack()
  await answer(posted)
  expect(jest.mocked(showGeneralAlert).mock.lastCall?.[0].titleTx).toBe('createPostScreen.incomplete')
  await perform(() => navigationPush('createPostScreen'))
  expect(getText()).toBe('')
})

test('half-written and failed posts are saved until their page is left', async () => {
  const { answer, goBack, mediaStore, perform, reply } = await startWriting()
  const getSaved = () => mediaStore.snapshotForStorage.unsentPosts.map(({ text, state }) => [text, state])
  expect(getSaved()).toEqual([[' Hello ', 'written']])
  await perform(() => fireEvent.click(screen.getByText('Post')))
  expect(getSaved()).toEqual([['Hello', 'interrupted']])
  await answer({ kind: 'server' })
  expect([getSaved(), mediaStore.findWaitingPost('')]).toEqual([[['Hello', 'written']], undefined])
  await goBack()
  await reply('common.leave')
  expect(getSaved()).toEqual([])
})

test('unmounting a page keeps a written post, but not an untouched share', async () => {
  const { mediaStore, perform } = await startWriting()
  await perform(() => navigationPush('createPostScreen', { shareObject: { share_type: 'youtube', data: {} } }))
  expect(mediaStore.unsentPosts).toHaveLength(2)
  cleanup()
  expect(mediaStore.unsentPosts.map(({ text }) => text)).toEqual([' Hello '])
})

test('a waiting post reopens only where it was written; a community post needs no loaded community', async () => {
  const { answer, goBack, getText, mediaStore, perform, upload } = await startPosting()
  await goBack()
  await answer({ kind: 'server' })
  await perform(() => navigationPush('createPostScreen', { groupId: 'squad' }))
  expect(getText()).toBe('')
  await perform(() => navigationPush('createPostScreen', { communityId: 'owls' }))
  expect(getText()).toBe('')
  await perform(() => mediaStore.createPostScreenTextWithEntities.setText('We'))
  await perform(() => fireEvent.click(screen.getAllByText('Post').at(-1) as HTMLElement))
  expect(upload.mock.lastCall?.[0]).toMatchObject({ text: 'We', community_id: 'owls' })
  await perform(() => navigationPush('createPostScreen'))
  expect(getText()).toBe('Hello')
})

test('a user who may no longer post for a community is told before posting as themselves', async () => {
  const { getText, mediaStore, perform, upload } = await startWriting()
  jest.spyOn(mediaStore.environment.api, 'fetchUserCommunities').mockResolvedValue({ kind: 'ok', communities: [] })
  await perform(() => navigationPush('createPostScreen', { communityId: 'owls' }))
  await perform(() => mediaStore.createPostScreenTextWithEntities.setText('We won'))
  const press = () => perform(() => fireEvent.click(screen.getAllByText('Post').at(-1) as HTMLElement))
  await press()
  expect(jest.mocked(showGeneralAlert).mock.lastCall?.[0].titleTx).toBe('reportReview.notAllowed')
  expect([getText(), upload.mock.calls.length]).toEqual(['We won', 0])
  await press()
  expect(upload.mock.lastCall?.[0]).toMatchObject({ text: 'We won', community_id: undefined })
})

test.each([
  ['open profiles reload after a post that the server may have', 'server', true],
  ['open profiles don’t reload after a post that the server refused', 'forbidden', false],
] as const)('%s', async (_, kind, isSought) => {
  const { answer, navigationStore } = await startPosting()
  await answer({ kind })
  expect(navigationStore.userProfileNeedsRefresh).toBe(isSought)
})
