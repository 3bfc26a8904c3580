import { dice } from '../../pictures/dice'

const ranks = ['Iron 3', 'Bronze 2', 'Silver 1', 'Gold 2', 'Platinum 1', 'Diamond 3']
const items = ['Ash Bow', 'Frost Orb', 'Iron Boots', 'Long Sword', 'Mirror Shield', 'Old Crown', 'Salt Dagger', 'Ward']

/** What a rank's badge and an item's picture are called. */
export const rankName = (badge: string) => dice(badge).pick(ranks)
export const itemName = (item: string) => dice(item).pick(items)
