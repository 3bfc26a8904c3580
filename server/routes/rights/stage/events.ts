import { participants } from '../../../world/event-entries'
import { rewardSeeds } from '../../../world/event-reward-seeds'
import { giveReward } from '../../../world/event-rewards'
import { addInvite, eventTeamInvites } from '../../../world/event-team-invites'
import { addTeam, eventTeams } from '../../../world/event-teams'
import { events, requirementOptions, type StoredEvent } from '../../../world/events'
import { addPost } from '../../../world/posts'
import { HOUR } from '../../../world/rate-limits'
import type { World } from '../../../world/world'

export function addEvents(world: World) {
  const requirement = (id: string) => ({ id, event_id: 'open-event', type: 'game', game_id: 'valorant-id' })
  const event = {
    id: 'event',
    name: 'Event',
    community_id: 'club',
    start_timestamp: Date.now() + HOUR,
    end_timestamp: Date.now() + 2 * HOUR,
    join_closes_at: Date.now() + HOUR,
    published: 1,
    requirements: [{ id: 'team', event_id: 'event', type: 'full-team', team_size: 3 }],
    rewards: [],
  } as unknown as StoredEvent
  events(world).set('event', event)
  const [[rewarded, [reward]] = ['', []]] = Object.entries(rewardSeeds)
  events(world).set(rewarded, { ...event, id: rewarded })
  if (reward) giveReward(world, event, reward, 'owner')
  events(world).set('draft', { ...event, id: 'draft', published: 0 })
  const eventShare = { ...event, id: 'draft' }
  addPost(world, { id: 'shared-draft', user_id: 'owner', type: 'event-share', eventShare })
  events(world).set('open-event', {
    ...event,
    id: 'open-event',
    requirements: [requirement('club'), requirement('side')],
  })
  requirementOptions(world).set('club', [{ id: 'club', name: 'Club', img_url: '' }])
  requirementOptions(world).set('side', [{ id: 'red', name: 'Red', img_url: '' }])
  participants.add(world, 'open-event', 'hermit')
  const team = addTeam(eventTeams(world), event, 'Team', 'owner', ['friend'])
  eventTeams(world).delete(team.id)
  eventTeams(world).set('team', Object.assign(team, { id: 'team' }))
  const invite = addInvite(eventTeamInvites(world), team, 'owner', 'stranger')
  eventTeamInvites(world).delete(invite.id)
  eventTeamInvites(world).set('invite', Object.assign(invite, { id: 'invite' }))
}
