import { act, render, screen } from '@testing-library/react'
import { showPenalty } from 'app/push/penalty-notice'
import { BottomSheetContextProvider } from 'app/services/bottom-sheet-context'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { usePenaltyNotice } from '.'

jest.unmock('app/lazy/lazy')
jest.mock('app/design-system/components/molecules/bottom-sheet/scrolls', () => ({ BottomSheetScrollView: 'div' }))
jest.mock('app/design-system/components/molecules/bottom-sheet', () => ({
  useSheetRef: () => ({ current: null }),
  BottomSheet: ({ children }: { children: React.ReactNode }) => <main>{children}</main>,
}))

const Listening = () => {
  usePenaltyNotice()
  return null
}

const learnMore = 'Each community sets its own rules'

test.each([
  [{ penaltyText: 'banned', reason: 'Spam' }, ['You have been:', 'Banned', 'Reason', 'Spam', learnMore]],
  [{ penaltyText: 'kicked' }, ['You have been:', 'Kicked', learnMore]],
  [
    { penaltyText: 'timed out', timeoutExpiresAt: '2031-05-04T15:07:00' },
    ['You have been:', 'Timed out until 05/04/31 3:07pm', learnMore],
  ],
  [{ penaltyText: 'timed out' }, ['You have been:', 'Timed out', learnMore]],
  [{ penaltyText: 'warned', reason: 'Spam' }, ['Reason', 'Spam', learnMore]],
  [{ penaltyText: 'praised', reason: 'Spam' }, []],
])('the notification of %j opens its notice', async (penalty, says) => {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <BottomSheetContextProvider>
        <Listening />
      </BottomSheetContextProvider>
    </SafeAreaInsetsContext>,
  )
  expect(screen.queryByText('Attention')).toBeNull()
  act(() => showPenalty({ communityName: 'Owls', ...penalty }))
  await screen.findByText('I understand')
  const lines = screen
    .getByRole('main')
    .innerHTML.replace(/<[^>]+>/g, '\n')
    .split(/\n+/)
    .map((line) => line.trim())
  expect(lines.filter(Boolean).map((line) => (line.startsWith(learnMore) ? learnMore : line))).toEqual([
    'Attention',
    'From Owls',
    ...says,
    ...(says.length ? ['Learn more'] : []),
    'I understand',
  ])
})
