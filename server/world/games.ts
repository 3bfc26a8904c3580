import type { GameRecord, PlatformRecord } from 'app/api/records/games'
import { pictureUrl } from '../pictures/picture-url'
import { stateSlice } from './world'

export const platforms = stateSlice((world): PlatformRecord[] =>
  (
    [
      ['riot-platform-id', 'Riot Games', 'Riot ID'],
      ['steam-platform-id', 'Steam', 'Steam name'],
      ['playstation-platform-id', 'PlayStation', 'PSN Online ID'],
      ['xbox-platform-id', 'Xbox', 'Gamertag'],
      ['switch-platform-id', 'Nintendo Switch', 'Nickname'],
      ['epic-platform-id', 'Epic Games', 'Epic display name'],
    ] as const
  ).map(([id, name, gamer_tag_name]) => ({
    id,
    name,
    gamer_tag_name,
    img_src: pictureUrl(world, 'game-icons', id),
    verifyQuestions:
      id === 'xbox-platform-id'
        ? [{ storageKey: 'region', question: 'Where do you play?', options: ['Europe', 'North America', 'Asia'] }]
        : [],
  })),
)

const RIOT = ['riot-platform-id']
const CONSOLES = ['playstation-platform-id', 'xbox-platform-id']

export const games = stateSlice((world): GameRecord[] =>
  (
    [
      ['pga-tour-2k23-id', 'PGA TOUR 2K23', ['steam-platform-id', ...CONSOLES]],
      ['valorant-id', 'VALORANT', RIOT],
      ['league-of-legends-id', 'League of Legends', RIOT],
      ['call-of-duty-id', 'Call of Duty', ['steam-platform-id', ...CONSOLES]],
      ['cls0mm1kc03aj0qnuaahh10tw', 'Counter-Strike 2', ['steam-platform-id']],
      ['rocket-league-id', 'Rocket League', ['epic-platform-id', ...CONSOLES, 'switch-platform-id']],
      ['apex-legends-id', 'Apex Legends', ['steam-platform-id', ...CONSOLES]],
      ['minecraft-id', 'Minecraft', [...CONSOLES, 'switch-platform-id']],
      ['overwatch-2-id', 'Overwatch 2', ['steam-platform-id', ...CONSOLES]],
      ['fortnite-id', 'Fortnite', ['epic-platform-id', ...CONSOLES]],
    ] as const
  ).map(([id, name, platformIds]) => ({
    id,
    name,
    platformIds: [...platformIds],
    img_src: pictureUrl(world, 'game-icons', id),
  })),
)
