import { fireEvent, screen } from '@testing-library/react'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { EventChoosePublicTeamScreen } from './event-choose-public-team-screen'
import { EventRepresentCommunityScreen } from './event-represent-community-screen'

jest.mock('app/dialogs/alerts')
Object.assign(screens, {
  eventChoosePublicTeamScreen: EventChoosePublicTeamScreen,
  eventRepresentCommunityScreen: EventRepresentCommunityScreen,
})
afterEach(() => void jest.useRealTimers())

const MINUTE = 60_000

test.each(['eventRepresentCommunityScreen', 'eventChoosePublicTeamScreen'] as const)(
  '%s: the choice can be changed until the event starts, and the open page says when that is over',
  async (page) => {
    jest.useFakeTimers()
    const app = openApp()
    const { api } = app.rootStore.environment
    const starts = Date.now() + MINUTE
    jest.spyOn(api, 'fetchEvent').mockImplementation(async () => ({
      kind: 'ok',
      event: {
        id: 'cup',
        name: 'Cup',
        event_type: '',
        img_url: '',
        details: '',
        archived: 0,
        start_timestamp: starts,
        eventState: Date.now() < starts ? 'upcoming' : 'ongoing',
      },
    }))
    const option = { id: 'owls', community_id: 'owls', name: 'Owls', isMember: true }
    jest.spyOn(api, 'fetchEventRepresentCommunityOptions').mockResolvedValue({ kind: 'ok', communityOptions: [option] })
    jest.spyOn(api, 'fetchEventPublicTeamOptions').mockResolvedValue({ kind: 'ok', publicTeamOptions: [option] })

    await app.do(() => navigationPush(page, { eventId: 'cup', requirementId: 'choice' }))
    await app.do(() => jest.advanceTimersByTimeAsync(1000))
    screen.getByText(/You can change your selection until/)

    await app.do(() => jest.advanceTimersByTimeAsync(MINUTE + 1000))
    screen.getByText(/your selection is final/)
    expect(screen.queryByText(/You can change your selection until/)).toBeNull()
    await app.do(() => fireEvent.click(screen.getByText('Select')))
    // Asks before what can't be undone.
    expect(jest.mocked(showGeneralAlert).mock.lastCall?.[0].titleTx).toMatch(/FinalTitle$/)
  },
)
