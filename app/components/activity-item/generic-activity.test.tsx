import { fireEvent, render, screen } from '@testing-library/react'
import type { UserActivityRecord } from 'app/api/records/posts'
import { goToProfileScreen } from 'app/go-to'
import { Environment } from 'app/models/environment'
import { UserActivityModel } from 'app/models/records/user-activity'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { GenericActivity } from './generic-activity'

jest.mock('app/go-to')
jest.mock('app/lazy/lazy', () => ({
  lazy: () => jest.requireActual('app/design-system/components/atoms/markdown').Markdown,
}))

const HOUR = 60 * 60_000

function show(changes: Partial<UserActivityRecord>, props: { showComment?: boolean } = {}) {
  const item = UserActivityModel.create({
    id: 'activity',
    type: 'new_friend',
    json: { activityText: 'New friend', markdownText: '[ben](https://x.example/user/user-ben), [nobody](/user/)' },
    created_at: Date.now() - HOUR,
    commenting_disabled: 0,
    is_public: 1,
    ...changes,
  })
  render(
    <RootStoreProvider value={RootStoreModel.create({}, new Environment())}>
      <GenericActivity item={item} {...props} />
    </RootStoreProvider>,
  )
}

test('a profile link opens that profile, and nothing if it has no user id', () => {
  show({})
  fireEvent.click(screen.getByText('ben'))
  fireEvent.click(screen.getByText('nobody'))
  expect(jest.mocked(goToProfileScreen).mock.calls).toEqual([[undefined, { userId: 'user-ben' }]])
})

test('an activity’s age counts from when it occurred, if known', () => {
  show({
    type: 'badge_earned',
    json: { entityText: 'First win' },
    occurred_at: new Date(Date.now() - 3 * HOUR).toISOString(),
  })
  screen.getByText('3h')
  screen.getByText('First win')
})

test.each([
  ['are shown', {}, {}, 1],
  ['are hidden where nobody may comment', { commenting_disabled: 1 }, {}, 0],
  ['are hidden on demand', {}, { showComment: false }, 0],
])('an activity’s comments %s', (_, changes, props, count) => {
  show(changes, props)
  expect(screen.queryAllByRole('button', { name: /^Comments/ })).toHaveLength(count)
})
