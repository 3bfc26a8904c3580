import type {
  PlayerEntry,
  ServerDrivenScreenRecord,
  TableNode,
  TolvaNode,
  ViewNode,
} from 'app/api/records/server-driven-ui'
import type { Context } from 'hono'
import { pictureUrl } from '../../pictures/picture-url'
import type { Match } from '../../world/matches/matches'
import { playShooter, type Round, result, tally } from '../../world/matches/shooter'
import type { Player } from '../../world/matches/teams'
import type { AppEnv } from '../create-router'
import { identityOf } from '../match-player'
import { column, row, words } from './nodes'
import { colorOf, outcomeOf } from './outcome'

const DARK = { color: '#1C1C1E', fontPreset: 'SMALL_BOOK' } as const
const endings = {
  eliminated: 'Everybody down',
  detonated: 'Bomb went off',
  defused: 'Bomb defused',
  time: 'Out of time',
} satisfies Record<Round['ending'], string>

const columns: ViewNode[] = [
  { flex: 1, alignItems: 'center' },
  ...Array.from({ length: 4 }, (): ViewNode => ({ justifyContent: 'center', style: { width: 42 } })),
]

/** The page of one match in a shooter: who did what, round by round, and where the shots went. */
export function matchDocument(
  c: Context<AppEnv>,
  match: Match,
  userId: string,
  rating?: number,
): ServerDrivenScreenRecord {
  const { world } = c.var
  const game = playShooter(world, match)
  const outcome = outcomeOf(world, match, userId)
  const own = game.players.find(({ person }) => person === userId) ?? game.players[0]
  if (!own) throw new Error('Nobody played')
  const teams = [own.team, own.team ? 0 : 1] as const
  const won = result(game)
  const face = ({ hero }: Player) => pictureUrl(world, 'hero-faces', hero)
  const nameOf = (player: Player) => identityOf(c, player, userId).gameName
  const minutes = Math.floor(game.duration / 60_000)

  const overview: TolvaNode = {
    type: 'tolva-match-overview',
    backgroundImage: { imageUrl: outcome.picture },
    leftImage: { imageUrl: face(own), accessibilityLabel: own.hero, style: { borderRadius: 18 } },
    leftTopText: { text: outcome.mode, numberOfLines: 1 },
    leftBottomText: { text: outcome.place, numberOfLines: 1 },
    matchTime: { timestamp: match.playedAt, timestampFormat: 'h:mm A' },
    matchDuration: { text: `${minutes}m` },
    team1Name: { text: 'Us' },
    team1Score: { text: String(won[teams[0]]) },
    team2Name: { text: 'Them' },
    team2Score: { text: String(won[teams[1]]) },
  }

  const entryOf = (player: Player): PlayerEntry => {
    const sums = tally(game, player)
    const figures = {
      'K / D / A': `${sums.kills}/${sums.deaths}/${sums.assists}`,
      Damage: sums.damage,
      Score: sums.score,
    }
    return {
      leftImage: { imageUrl: face(player) },
      leftTopText: { text: player.hero },
      leftBottomText: { text: nameOf(player), numberOfLines: 1 },
      ...(player === own && rating && { rightComponent: { type: 'tolva-cs2-premier-rating-banner', rating } }),
      stats: Object.entries(figures).map(([label, value]) => ({
        topText: { text: label },
        bottomText: { text: String(value) },
      })),
    }
  }
  const card: TolvaNode = {
    type: 'tolva-player-overview',
    playerDataKey: 'player',
    playerData: Object.fromEntries(game.players.map((player) => [player.puuid, entryOf(player)])),
    backgroundColors: [colorOf(outcome), '#1B2436'],
  }

  const scoreboard = (team: 0 | 1, name: string): TableNode => ({
    type: 'tolva-table',
    columns,
    selectedRowIdKey: 'player',
    canSelectRows: true,
    headerStyle: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: '#F1F1F1' },
    rowStyle: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: '#FFFFFF' },
    rows: [
      {
        type: 'header',
        cells: [name, 'K', 'D', 'A', 'DMG'].map((label) =>
          words(label, { color: '#656A74', maxFontSizeMultiplier: 1.1 }),
        ),
      },
      ...game.players
        .filter((player) => player.team === team)
        .map((player) => ({ player, sums: tally(game, player) }))
        .sort((a, b) => b.sums.kills - a.sums.kills)
        .map(({ player, sums }) => ({
          type: 'row' as const,
          id: player.puuid,
          cells: [
            words(nameOf(player), {
              ...DARK,
              leftImage: { imageUrl: face(player), size: 28, style: { borderRadius: 14, marginRight: 8 } },
            }),
            ...[sums.kills, sums.deaths, sums.assists, sums.damage].map((value) =>
              words(String(value), { ...DARK, maxFontSizeMultiplier: 1.1 }),
            ),
          ],
        })),
    ],
  })

  const roundRow = ({ winner, ending, kills }: Round, at: number) =>
    row(
      [
        words(String(at + 1), { ...DARK, containerStyle: { width: 32 } }),
        column([], { style: { width: 6, height: 32, backgroundColor: winner === own.team ? '#1F6F5C' : '#7A2E3B' } }),
        column(
          [
            words(winner === own.team ? 'Won' : 'Lost', { ...DARK, fontPreset: 'SMALL_MEDIUM' }),
            words(endings[ending], { color: '#656A74' }),
          ],
          { flex: 1 },
        ),
        words(
          `${kills.filter(({ by }) => by.team === own.team).length} : ${kills.filter(({ by }) => by.team !== own.team).length}`,
          DARK,
        ),
      ],
      { style: { gap: 12, paddingHorizontal: 16, paddingVertical: 6 } },
    )

  const { head, body, legs } = tally(game, own)
  const hits = head + body + legs || 1
  const accuracies = [head, body, legs].map((part) => Math.round((1000 * part) / hits) / 10)
  const accuracy = column(
    [
      words('Where the shots went', { color: '#656A74' }),
      row([{ type: 'tolva-three-part-accuracy', accuracies }], { alignItems: 'stretch', style: { height: 220 } }),
    ],
    { alignItems: 'center', style: { paddingVertical: 20, gap: 8 } },
  )

  const above = column([overview, card], { alignItems: 'stretch', style: { gap: 10, padding: 16 } })
  return {
    state: { player: own.puuid },
    navigationBar: {
      titleText: 'Match Details',
      rightIcon: 'share',
      rightIconColor: 'tolvaBlue',
      onRightPress: {
        type: 'tolva-share-action',
        data: {
          share_type: 'match-details',
          data: { user_id: userId, game_id: match.game_id, match_stats_id: match.id },
        },
      },
    },
    component: {
      type: 'tolva-stationary-tab-view',
      tabs: [
        {
          titleText: 'Scoreboard',
          topContent: above,
          bottomContent: column([scoreboard(teams[0], 'Us'), scoreboard(teams[1], 'Them')], { alignItems: 'stretch' }),
        },
        {
          titleText: 'Rounds',
          topContent: above,
          bottomContent: column(game.rounds.map(roundRow), { alignItems: 'stretch' }),
        },
        { titleText: 'Accuracy', topContent: above, bottomContent: accuracy },
      ],
    },
  }
}
