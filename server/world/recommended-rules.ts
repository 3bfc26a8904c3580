import type { RecommendedRuleRecord } from 'app/api/records/communities'
import { pictureUrl } from '../pictures/picture-url'
import type { World } from './world'

const texts: [title: string, description: string][] = [
  ['Respect everybody', 'Play against each other as hard as you like. Never against who somebody is.'],
  ['No cheating', 'No aimbots, no wallhacks, no accounts of your older sister.'],
  ['No spam', 'Say it once. We heard you.'],
  ['Keep it on topic', 'There is a place for everything, and most of it is another channel.'],
  ['No spoilers', 'Give everybody a week to see the ending.'],
]

/** What any community may adopt. */
export const recommendedRules = (world: World) =>
  texts.map(([title, description], priority): RecommendedRuleRecord => {
    const slug = title.toLowerCase().replaceAll(' ', '-')
    return { id: slug, slug, title, description, priority, img_url: pictureUrl(world, 'badges', slug) }
  })
