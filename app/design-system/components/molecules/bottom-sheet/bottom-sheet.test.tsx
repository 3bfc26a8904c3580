import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { createRef } from 'react'
import { Text } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { BottomSheet, BottomSheetProvider, type SheetRef } from '.'
import { SheetHost } from './sheet-host'

function openPage() {
  const sheet: SheetRef = createRef()
  const onDismiss = jest.fn()
  const rootStore = RootStoreModel.create({})
  const draw = (hasSheet: boolean) => (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <RootStoreProvider value={rootStore}>
        <BottomSheetProvider host={SheetHost}>
          <Text role="button">Page</Text>
          {hasSheet ? (
            <BottomSheet sheetRef={sheet} sheetID="menu" accessibilityLabel="Menu" onDismiss={onDismiss}>
              <Text>Share</Text>
            </BottomSheet>
          ) : null}
        </BottomSheetProvider>
      </RootStoreProvider>
    </SafeAreaInsetsContext>
  )
  const { rerender } = render(draw(true))
  const present = async () => {
    act(() => sheet.current?.present())
    await screen.findByRole('dialog')
  }
  return { sheet, onDismiss, present, store: rootStore.bottomSheetStore, leave: () => rerender(draw(false)) }
}

const expectPageToAnswer = () =>
  waitFor(() => {
    expect(screen.queryByRole('dialog')).toBeNull()
    screen.getByRole('button', { name: 'Page' }) // ignores hidden elements
  })

test('a sheet blocks its page until it has closed, then runs the callbacks', async () => {
  const { sheet, onDismiss, present } = openPage()
  for (const way of ['dismiss', 'close'] as const) {
    await present()
    expect(screen.queryByRole('button', { name: 'Page' })).toBeNull()
    const next = jest.fn()
    act(() => sheet.current?.[way](next))
    expect(next).not.toHaveBeenCalled()
    await expectPageToAnswer()
    expect(next).toHaveBeenCalledTimes(1)
  }
  expect(onDismiss).toHaveBeenCalledTimes(2)
})

test('a sheet opened by its id can be reopened after "back" closes it', async () => {
  const { store } = openPage()
  for (let time = 0; time < 2; time++) {
    act(() => store.openSheet('menu'))
    await screen.findByRole('dialog')
    fireEvent.keyDown(window, { key: 'Escape' })
    await expectPageToAnswer()
  }
})

test('a sheet reopened while closing stays open, without calling onDismiss', async () => {
  const { sheet, onDismiss, present } = openPage()
  await present()
  act(() => {
    sheet.current?.dismiss()
    sheet.current?.present()
  })
  await waitFor(() => expect(screen.getAllByText('Share')).toHaveLength(1))
  screen.getByRole('dialog')
  expect(onDismiss).not.toHaveBeenCalled()
})

test.each<[string, (page: ReturnType<typeof openPage>) => void]>([
  ['its owner', ({ leave }) => leave()],
  ['a call of `dismiss`', ({ sheet }) => sheet.current?.dismiss()],
])('a sheet that is still opening closes with %s', async (_, end) => {
  const page = openPage()
  act(() => page.sheet.current?.present())
  act(() => end(page))
  await expectPageToAnswer()
})
