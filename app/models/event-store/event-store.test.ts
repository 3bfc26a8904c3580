import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'
import type { Event } from './event'

const CUP = 'event-spring-cup'
const RUN = 'event-long-run'

const app = storesForEachTest('ana', 'full')

const open = async (id: string) => {
  await app.stores.eventStore.fetchEvent(id)
  return app.stores.eventStore.getEvent(id) as Event
}

test('an event is one object in all lists, and a reload keeps its other data', async () => {
  const { eventStore } = app.stores
  await eventStore.fetchEventsTabEvents()
  const run = eventStore.getEvent(RUN) as Event
  expect(eventStore.userEvents).toContain(run)
  expect(eventStore.featuredEvents).toContain(run)
  expect(eventStore.myEventsTitle).toBe('myEvents')

  await run.fetchMedia('page')
  run.setLatestResultsDatapushTimestamp(new Date(7))
  await run.saveEvent('events-tab')
  await eventStore.fetchMyEvents()
  expect(eventStore.savedEvents[0]).toBe(run)
  expect(run.latestResultsDatapushTimestamp).toEqual(new Date(7))
  expect(run.paginationInfoForKey('page')?.isEndOfFeed).toBe(true)

  await eventStore.fetchUserCurrentEvents('user-ana')
  eventStore.clearUserData()
  expect(eventStore.currentEventsState).toBeUndefined() // or the next user's would never load
  expect(eventStore.getEvent(RUN)).toBeUndefined()
  expect(eventStore.featuredEvents).toHaveLength(0)
})

test('a save shows at once, and is undone if it fails, unless a newer change is pending', async () => {
  const cup = await open(CUP)
  await app.local.fail({ method: 'POST', path: '/events/*/save', status: 500, times: 2, delayMs: 100 })
  const first = cup.saveEvent('events-tab')
  expect(cup.displaySaved).toBe(true)
  expect((await first).kind).toBe('server')
  expect(cup.displaySaved).toBe(false)

  await app.local.fail({ method: 'POST', path: '/events/*/save', status: 500, times: 2 })
  await app.local.fail({ method: 'POST', path: '/events/*/unsave', delayMs: 200 })
  await cup.saveEvent('events-tab')
  const save = cup.saveEvent('events-tab')
  void cup.unsaveEvent('events-tab')
  expect(cup.displaySaved).toBe(false)
  await save
  expect([cup.displaySaved, cup.pendingSaved]).toEqual([false, null])
  await cup.fetchEvent()
  expect(cup.hasUserSaved).toBe(false)
})

test('an event can be joined only once its requirements are met', async () => {
  const cup = await open(CUP)
  expect(cup.requirementsMet).toBe(false)
  expect((await cup.joinEvent()).kind).toBe('bad-request')
  expect([cup.hasUserJoined, cup.isLoadingJoin]).toEqual([false, false])

  await app.stores.communityStore.joinCommunity('block-by-block', { source: 'event-requirement' })
  await cup.fetchEventRequirements(false)
  expect(cup.requirementProgress).toBe(1)
  expect((await cup.joinEvent()).kind).toBe('ok')
  await until(() => cup.hasUserJoined === true)
  expect(cup.canConcedeEvent).toBe(true)
})

test('after the start, a public team can be chosen only once', async () => {
  const sides = await open('event-two-sides')
  await sides.fetchEvent()
  await until(() => sides.publicTeamOptions.length === 2)
  const [one, other] = sides.publicTeamOptions.map(({ id }) => id ?? '') as [string, string]
  const requirement = sides.publicTeamRequirement?.id ?? ''
  await sides.chooseEventPublicTeam(requirement, one)
  expect(sides.selectedPublicTeam?.id).toBe(one)
  expect(sides.publicTeamSelectionLocked).toBe(true)
  expect(await sides.chooseEventPublicTeam(requirement, other)).toMatchObject({ code: 'PUBLIC_TEAM_EVENT_STARTED' })
})

test('a community’s page and the store share an event, which requests its team once', async () => {
  const { eventStore, navigationStore } = app.stores
  const id = 'event-duo-night'
  const community = navigationStore.getOrCreateCommunityScreen('key', 'night-owls')
  await Promise.all([eventStore.fetchCommunityEvents('night-owls'), community.fetchUpcomingEvents()])
  const shown = community.upcomingEvents.find((event) => event.id === id)
  await eventStore.getEvent(id)?.saveEvent('event-details')
  expect(shown?.displaySaved).toBe(true)
  expect(await app.askedBy('GET', `/events/${id}/current-team`)).toHaveLength(1)
})

test('joining and leaving succeed if their responses are lost, and a refusal updates the requirements', async () => {
  const { communityStore } = app.stores
  const cup = await open(CUP)
  await communityStore.joinCommunity('block-by-block', { source: 'event-requirement' })
  await cup.fetchEventRequirements()
  for (const [path, enter] of [
    ['/events/*/join', cup.joinEvent],
    ['/events/*/leave', cup.leaveEvent],
  ] as const) {
    await app.local.fail({ method: 'POST', path, status: 0, afterwards: true })
    expect((await enter()).kind).toBe('ok')
    expect(cup.hasUserJoined).toBe(enter === cup.joinEvent)
  }
  await app.local.fail({ method: 'POST', path: '/events/*/join', status: 0, afterwards: true, times: 2 })
  expect([(await cup.joinEvent()).kind, cup.hasUserJoined]).toEqual(['ok', true])
  await cup.leaveEvent()
  await communityStore.leaveCommunity('block-by-block')
  expect([cup.requirementsMet, (await cup.joinEvent()).kind, cup.requirementsMet]).toEqual([true, 'bad-request', false])
})

test('late responses don’t undo saving, joining, claiming or meeting a requirement', async () => {
  const { communityStore, environment, eventStore, gameStore } = app.stores
  const cup = await open(CUP)
  await until(() => gameStore.games.length > 0)
  const { api } = environment
  /** Sends the request now, but holds back its response until `deliver` is called. */
  const hold = (name: 'fetchEvent' | 'fetchEventsTabEvents' | 'getGameDefaultJoins') => {
    let deliver = () => {}
    const delivery = new Promise<void>((resolve) => {
      deliver = resolve
    })
    const send = api[name] as () => Promise<never>
    jest.spyOn(api, name).mockImplementationOnce(async (...args: unknown[]) => {
      const answer = await Reflect.apply(send, api, args)
      await delivery
      return answer
    })
    return deliver
  }
  const deliveries = [hold('fetchEvent'), hold('fetchEventsTabEvents'), hold('getGameDefaultJoins')]
  const game = gameStore.games.find(({ id }) => id === cup.game_id)
  const late = [cup.fetchEvent(), eventStore.fetchEventsTabEvents(), game?.getGameDefaultJoins()]
  await until(async () => (await app.askedBy('GET', '/events-browse')).length > 0)

  await communityStore.joinCommunity('block-by-block', { source: 'event-requirement' })
  await cup.fetchEventRequirements()
  await cup.saveEvent('events-tab')
  await app.local.rewards('ana', 'spring-cup-key')
  await eventStore.fetchNewPopupRewards()
  await eventStore.newPopupRewards[0]?.claimReward('new-reward-popup')
  await app.local.fail({ method: 'GET', path: `/events/${CUP}`, status: 500 })
  await cup.joinEvent()
  for (const deliver of deliveries) deliver()
  await Promise.all(late)
  expect(game?.defaultEventJoins).toContain(CUP)
  expect([cup.requirementsMet, cup.displaySaved, cup.hasUserJoined]).toEqual([true, true, true])
  expect(cup.getReward('spring-cup-key')?.rewardState).toBe('claimed')
})
