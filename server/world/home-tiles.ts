import type { HomeTileRecord } from 'app/api/records/home-feed'
import { pictureUrl } from '../pictures/picture-url'
import { stateSlice } from './world'

interface HomeTiles {
  featured: HomeTileRecord[]
  patchNotes: HomeTileRecord[]
  /** Shown among the posts. */
  content: HomeTileRecord[]
}

/** What the editors put on everybody's home feed. */
export const homeTiles = stateSlice(
  (): HomeTiles => ({ featured: [], patchNotes: [], content: [] }),
  (tiles, world) => {
    tiles.featured.push({
      id: 'tile-season-2',
      title: 'Season 2 has begun',
      subHeader: 'Ten weeks, four cups, one very shiny badge',
      contentType: 'markdown',
      tileSize: 'medium',
      tileTitle: 'Season 2',
      tileSubHeader: 'It has begun',
      tileImage: pictureUrl(world, 'events', 'season-two'),
      tileTextVerticalAlign: 'bottom',
      bubbleText: 'New',
      bubbleColor: '#ffffff',
      bubbleTextColor: '#0b1a4a',
      content: `Everybody starts from nothing, and everybody can win something.

## What is new
- **Cups for every rank.** You meet people who play about as well as you do.
- **Teams of friends.** Sign up as two and we find the rest.
- **A badge** for whoever plays in all four cups, however they end.

@[youtube](aqz-KE-bpKQ)

Gather your friends and find your first match in *Events*.

![The arena](${pictureUrl(world, 'events', 'neon_grid_arena')}?tolvaSize=100%25x190)`,
    })
    tiles.patchNotes.push({
      id: 'tile-patch-4-1',
      title: 'Tolva 4.1',
      subHeader: 'Smaller, faster, friendlier',
      contentType: 'markdown',
      tileSize: 'small',
      tileTitle: 'Tolva 4.1',
      tileSubHeader: 'What changed this week',
      tileImage: pictureUrl(world, 'banners', 'patch-4-1'),
      tileTextVerticalAlign: 'center',
      content: `## New
- Your home is a feed now: posts of friends and communities, the newest first.
- Tap the clapping hands as often as you mean it.

## Mended
- Voice comes back by itself after a tunnel.
- The lobby no longer forgets its name when the last friend leaves.`,
    })
    tiles.content.push({
      id: 'tile-find-your-people',
      title: 'Find your people',
      subHeader: 'Clubs that are happy about newcomers',
      contentType: 'communityDiscover',
      tileSize: 'medium',
      tileTitle: 'Find your people',
      tileSubHeader: 'Clubs that are happy about newcomers',
      tileImage: pictureUrl(world, 'events', 'find-your-people'),
      community_ids: ['night-owls', 'aerial-academy', 'block-by-block', 'healers-union'],
      content: 'Good company makes every game better. These clubs take beginners, night shifts and terrible jokes.',
    })
  },
)
