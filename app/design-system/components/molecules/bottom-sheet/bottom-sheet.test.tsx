import { act, render, renderHook, screen, waitFor } from '@testing-library/react'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { wait } from 'app/utils/wait'
import { createRef } from 'react'
import { Text } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { BottomSheet, BottomSheetProvider, type SheetRef } from '.'
import { SheetHost } from './sheet-host'
import { useSheetLife } from './use-sheet-life'

let tellSight: (isInSight: boolean) => void
jest.mock('./sheet-layers', () => ({
  ...jest.requireActual('./sheet-layers'),
  useSight(onChange: typeof tellSight) {
    tellSight = onChange
    return jest.requireActual('./sheet-layers').useSight(onChange)
  },
}))

/** Nothing has a size here, so the library never begins to move a sheet, and never ends one. */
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
            <BottomSheet sheetRef={sheet} accessibilityLabel="Menu" onDismiss={onDismiss}>
              <Text>Share</Text>
            </BottomSheet>
          ) : null}
        </BottomSheetProvider>
      </RootStoreProvider>
    </SafeAreaInsetsContext>
  )
  const { rerender } = render(draw(true))
  const present = async () => {
    await act(async () => sheet.current?.present())
    await screen.findByRole('dialog')
  }
  return { sheet, onDismiss, present, leave: () => rerender(draw(false)) }
}

const expectPageToAnswer = () =>
  waitFor(() => {
    expect(screen.queryByRole('dialog')).toBeNull()
    screen.getByRole('button', { name: 'Page' }) // not what is hidden
  })

test('a closed sheet goes, though the library forgets it, and opens again', async () => {
  const { sheet, onDismiss, present } = openPage()
  for (const way of ['dismiss', 'close'] as const) {
    await present()
    expect(screen.queryByRole('button', { name: 'Page' })).toBeNull()
    await act(async () => sheet.current?.[way]())
    await expectPageToAnswer()
  }
  expect(onDismiss).toHaveBeenCalledTimes(2)
})

test('a sheet that is closed before it shows can be opened later', async () => {
  const { sheet, present } = openPage()
  await act(async () => {
    sheet.current?.present()
    sheet.current?.dismiss()
    await wait(700)
  })
  await present()
})

test('a sheet that has only begun to open goes with its owner', async () => {
  const { present, leave } = openPage()
  await present()
  leave()
  await expectPageToAnswer()
})

test('a sheet that leaves the sight for a moment as it opens keeps its content, and closes later', async () => {
  const { sheet, onDismiss, present } = openPage()
  await present()
  await act(async () => {
    for (const isInSight of [true, false, true]) tellSight(isInSight)
    await wait(700)
  })
  expect(onDismiss).not.toHaveBeenCalled()
  await act(async () => {
    tellSight(false)
    sheet.current?.dismiss()
  })
  await expectPageToAnswer()
  expect(onDismiss).toHaveBeenCalledTimes(1)
})

const leaveSight = () => {
  tellSight(true)
  tellSight(false)
}
test.each([
  ['after it left the sight', leaveSight],
  ['while it closes', (sheet: SheetRef) => sheet.current?.close()],
  ['while it comes', () => {}],
])('a sheet opened again %s stays, though the library forgets to end the old one', async (_, prepare) => {
  const { sheet, present } = openPage()
  await present()
  await act(async () => {
    prepare(sheet)
    sheet.current?.present()
    await wait(1000)
  })
  screen.getByRole('dialog')
})

test('a sheet opened again stays, though the library ends the old one twice', () => {
  const listeners = { onHide: jest.fn(), onRemove: jest.fn() }
  const { result } = renderHook(() => useSheetLife(listeners))
  const { handle, onSight, onDismiss } = result.current
  act(() => {
    handle.present()
    onSight(true)
    handle.close()
    onSight(false)
    handle.present()
    onDismiss()
    onDismiss()
  })
  expect(listeners.onHide).toHaveBeenCalledTimes(1)
  expect(listeners.onRemove).not.toHaveBeenCalled()
  act(() => {
    handle.close()
    result.current.onDismiss()
  })
  expect(listeners.onRemove).toHaveBeenCalledTimes(1)
})
