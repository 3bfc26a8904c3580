import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { Result } from 'app/api/result'
import { BottomSheetProvider } from 'app/design-system/components/molecules/bottom-sheet'
import { SheetHost } from 'app/design-system/components/molecules/bottom-sheet/sheet-host'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import { navigationPush } from 'app/navigators/navigate'
import { setRootNavigation } from 'app/navigators/root-navigation'
import type { RouteParams } from 'app/navigators/routes'
import { showGeneralAlert } from 'app/utils/alerts'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { CreatePostScreen } from './create-post-screen'

jest.mock('app/utils/alerts')

type Uploaded = Result<{ mediaFileObject: { id: string } }>

const posted = { kind: 'ok', mediaFileObject: { id: 'post' } } as const
const Stack = createNativeStackNavigator<RouteParams>()
const Page = () => null

/** The page over a home, with a text; uploads are answered by hand. */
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
    text: rootStore.mediaStore.createPostScreenTextWithEntities,
    mediaStore: rootStore.mediaStore,
    navigationStore: rootStore.navigationStore,
    upload,
    perform,
    goBack: () => perform(() => navigation.goBack()),
    /** Presses a button of the last question. */
    reply: (tx: string) => {
      const { buttons } = jest.mocked(showGeneralAlert).mock.lastCall?.[0] ?? {}
      return perform(() => buttons?.find((button) => button.tx === tx)?.onPress?.())
    },
    answer: (result: Uploaded) => perform(() => answers.shift()?.(result)),
    getPages: () => navigation.getRootState()?.routes.map(({ name }) => name),
  }
}

/** The same, while it is being sent. */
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

test('a half-written post is left only by who says so', async () => {
  const { getPages, goBack, reply, text } = await startWriting()
  await goBack()
  expect(getPages()).toEqual(['homeStack', 'createPostScreen'])
  await reply('common.cancel')
  expect(text.text).toBe(' Hello ')
  await goBack()
  await reply('common.leave')
  expect(getPages()).toEqual(['homeStack'])
})

test('a finished post closes its page and opens the profile; the next one starts empty', async () => {
  const { answer, getPages, perform, text } = await startPosting()
  await answer(posted)
  expect(getPages()).toEqual(['homeStack'])
  await perform(() => until(() => getPages()?.join() === 'homeStack,homeStack'))
  expect(text.text).toBe('')
})

test('who has left the page during the upload stays where they are', async () => {
  const { answer, getPages, goBack, perform } = await startPosting()
  await goBack()
  await answer(posted)
  await perform(() => wait(900)) // longer than the profile takes to open
  expect(getPages()).toEqual(['homeStack'])
})

test('a page that was opened over it stays, and below it nothing is left to send again', async () => {
  const { answer, getPages, perform } = await startPosting()
  await perform(() => navigationPush('alertScreen'))
  await answer(posted)
  await perform(() => wait(900)) // longer than the profile takes to open
  expect(getPages()).toEqual(['homeStack', 'alertScreen'])
})

test('another post that is written over it keeps its text, and leaves the one below alone', async () => {
  const { answer, getPages, goBack, perform, reply, text } = await startPosting()
  await perform(() => navigationPush('createPostScreen', { entryPoint: 'share' }))
  expect(text.text).toBe('')
  await goBack()
  expect(text.text).toBe('Hello')

  await perform(() => navigationPush('createPostScreen'))
  await perform(() => text.setText('Another one'))
  await answer(posted)
  expect(getPages()).toEqual(['homeStack', 'createPostScreen'])
  expect(text.text).toBe('Another one')
  await goBack()
  await reply('common.leave')
  expect(text.text).toBe('')
})

test('a failure after the page was closed offers to send the same again', async () => {
  const { answer, goBack, reply, upload } = await startPosting()
  await goBack()
  await answer({ kind: 'server' })
  await reply('common.tryAgain')
  expect(upload.mock.calls.map(([{ text }]) => text)).toEqual(['Hello', 'Hello'])
})

test('a post that failed after its page was closed begins the next one, and is the same post', async () => {
  const { answer, getPages, goBack, perform, reply, text, upload } = await startPosting()
  await goBack()
  await answer({ kind: 'server' })
  expect(jest.mocked(showGeneralAlert).mock.lastCall?.[0].titleTx).toBe('createPostScreen.waits')
  await reply('common.cancel')
  await perform(() => navigationPush('createPostScreen', { entryPoint: 'group', groupId: 'group' }))
  expect(text.text).toBe('')
  await goBack()

  await perform(() => navigationPush('createPostScreen'))
  expect(text.text).toBe('Hello')
  await perform(() => fireEvent.click(screen.getByText('Post')))
  const [first, second] = upload.mock.calls.map(([{ text, key }]) => [text, key])
  expect(second).toEqual(first)
  await answer(posted)
  await perform(() => until(() => getPages()?.join() === 'homeStack,homeStack'))
  await perform(() => navigationPush('createPostScreen'))
  expect(text.text).toBe('')
})

test('a post that lacks only its tags isn’t said to wait, as the next one begins without it', async () => {
  const { answer, goBack, mediaStore, perform, text } = await startPosting()
  jest.spyOn(mediaStore.environment.api, 'setupUserMediaTags').mockResolvedValue({ kind: 'forbidden' })
  await goBack()
  await answer(posted)
  expect(jest.mocked(showGeneralAlert).mock.lastCall?.[0].titleTx).toBe('createPostScreen.incomplete')
  await perform(() => navigationPush('createPostScreen'))
  expect(text.text).toBe('')
})

test('a post that failed outlives the app also while its page is open, and goes with it', async () => {
  const { answer, goBack, mediaStore, reply } = await startPosting()
  const isSaved = () => JSON.stringify(mediaStore.snapshotForStorage).includes('Hello')
  await answer({ kind: 'server' })
  expect([isSaved(), mediaStore.findUnsentPost()]).toEqual([true, undefined])
  await goBack()
  await reply('common.leave')
  expect(isSaved()).toBe(false)
})

test('a community’s post that waited is posted for that community, though the communities haven’t loaded yet', async () => {
  const { mediaStore, perform, upload } = await startWriting()
  const tags = { people: [], games: [], communities: [], events: [] }
  const draft = { text: 'We', text_entities: [], tags, commenting_disabled: 0, communityId: 'owls', page: 'page' }
  mediaStore.keepUnsentPost({ draft })
  await perform(() => navigationPush('createPostScreen'))
  await perform(() => fireEvent.click(screen.getAllByText('Post').at(-1) as HTMLElement))
  expect(upload.mock.lastCall?.[0]).toMatchObject({ text: 'We', community_id: 'owls' })
})

test.each([
  ['that the server may have', 'server', true],
  ['that it refused', 'forbidden', false],
] as const)('open profiles look for a post %s', async (_, kind, isSought) => {
  const { answer, navigationStore } = await startPosting()
  await answer({ kind })
  expect(navigationStore.userProfileNeedsRefresh).toBe(isSought)
})
