import { iconAccounts } from 'app/design-system/components/atoms/icon/icon-sets'

const tile = (light: string, dark: string, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">
<defs><linearGradient id="b" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>
<path fill="url(#b)" d="M0 0h200v200H0z"/>
${drawing}
</svg>`

/** Icons of our own for games, in white on a coloured tile. */
const icons: Record<string, [light: string, dark: string, emblem: string]> = {
  'valorant-id': ['#ff6b78', '#c9273b', 'M44 58l56 84H72L44 102zM156 58v44l-20 30h-28z'],
  'league-of-legends-id': ['#f0c75e', '#1f3f5b', 'M62 48h36v84h44l-10 22H62l10-12V60z'],
  'pga-tour-2k23-id': ['#5ed08a', '#0f7a4b', 'M84 40l60 24-48 20v64h-12zM60 150h80v10H60z'],
  'call-of-duty-id': [
    '#8d9a7c',
    '#2c332a',
    'M94 40h12v34H94zM94 126h12v34H94zM40 94h34v12H40zM126 94h34v12h-34zM90 90h20v20H90z',
  ],
  cls0mm1kc03aj0qnuaahh10tw: [
    '#ffb84d',
    '#d4581a',
    'M100 44l50 28v56l-50 28-50-28V72zM100 66L70 83v34l30 17 30-17V83z',
  ],
  'rocket-league-id': ['#4db5ff', '#1247c9', 'M50 120q50-90 100 0l-20 24H70zM84 104h32v14H84z'],
  'apex-legends-id': ['#ff7a5c', '#8f1d1d', 'M100 42l56 112h-30l-26-56-26 56H44z'],
  'minecraft-id': ['#9bd46a', '#4f7a35', 'M52 52h40v40H52zM108 52h40v40h-40zM80 96h40v52h-16v-18H96v18H80z'],
  'overwatch-2-id': [
    '#ffc36b',
    '#5a6172',
    'M100 40a60 60 0 1 1-1 0zm0 20a40 40 0 1 0 1 0zM94 70h12v34l20 20-8 8-18-18-18 18-8-8 20-20z',
  ],
  'fortnite-id': ['#b18cff', '#4b32c9', 'M70 44h64v24H96v20h30v22H96v46H70z'],
  'riot-platform-id': ['#ff6b78', '#a81f30', 'M52 66l96-20v80l-16 4-4-44-6 46-16 2-4-42-6 44-16 2-4-42-6 42H60z'],
  'steam-platform-id': [
    '#4a90c9',
    '#12263f',
    'M128 44a28 28 0 1 1-1 0zm0 14a14 14 0 1 0 1 0zM44 108l50 20a22 22 0 1 1-14 18l-36-14z',
  ],
  'playstation-platform-id': ['#4f86e8', '#12378f', 'M100 44l24 42H76zM52 110h40v40H52zM130 106a22 22 0 1 1-1 0z'],
  'xbox-platform-id': [
    '#6fcf6f',
    '#107c10',
    'M56 52l44 36 44-36 10 12-40 36 40 36-10 14-44-36-44 36-10-14 40-36-40-36z',
  ],
  'switch-platform-id': [
    '#ff6a6a',
    '#c9151b',
    'M60 44h32v112H60q-18 0-18-20V64q0-20 18-20zM108 44h32q18 0 18 20v72q0 20-18 20h-32z',
  ],
  'epic-platform-id': ['#7a7f8c', '#23252b', 'M60 44h80v88l-40 24-40-24zM80 62v56h40v-12H94v-12h20V82H94v-8h26V62z'],
}

/** The tile of a game, a platform or a service; undefined without one. */
export function gameIcon(id: string) {
  const icon = icons[id]
  if (icon) return tile(icon[0], icon[1], `<path fill="#fff" fill-rule="evenodd" d="${icon[2]}"/>`)
  if (id !== 'twitch' && id !== 'discord') return undefined
  const { d, fill } = iconAccounts[id]
  return tile(fill, fill, `<path fill="#fff" transform="translate(46 46) scale(4.5)" d="${d}"/>`)
}
