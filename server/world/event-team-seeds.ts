/** People are named by their usernames; the first one of a team leads it. */
interface EventTeamSeed {
  event: string
  name: string
  members: string[]
  invited?: string[]
}

/** Teams of others, some of which wait for Ana; hers in a running event; and one whose invitation came too late. */
export const eventTeamSeeds: EventTeamSeed[] = [
  { event: 'duo-night', name: 'Night Shift', members: ['nova_k', 'milo'] },
  { event: 'duo-night', name: 'Two Left Hands', members: ['ines_v'], invited: ['Tjark'] },

  { event: 'three-at-dawn', name: 'Early Worms', members: ['rowan', 'yuki'], invited: ['ana', 'milo'] },
  {
    event: 'three-at-dawn',
    name: 'The Society for the Late Arrival of Breakfast',
    members: ['TheLastWaffle99'],
    invited: ['ana', 'ben', 'hex_and_chips'],
  },
  { event: 'three-at-dawn', name: 'Toast', members: ['LunaPark', 'amara', 'fig'], invited: ['ana'] },

  { event: 'two-day-relay', name: 'Baton Droppers', members: ['ben', 'ana', 'cara'] },
  { event: 'two-day-relay', name: 'Fast Enough', members: ['nova_k', 'sunny-side', 'rook'] },
  { event: 'two-day-relay', name: 'Third Wheels', members: ['kestrel', 'juniper', 'wren'] },
]
