import type { TolvaNode } from 'app/api/records/server-driven-ui'
import { ServerDrivenScreenModel } from 'app/models/navigation-store/server-driven-screen'
import { TolvaComponentModel } from 'app/models/server-driven-ui/tolva-component'
import { palette } from 'app/theme/design-system'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { ServerDrivenScreenContext } from './server-driven-screen-context'
import { TolvaComponent } from './tolva-component'

const round = { imageUrl: PICTURE, resizeMode: 'cover', style: { borderRadius: 18 } } as const

const players = ['Ann', 'Ben who has the longest name of all who ever played', 'Cara']

const basics: TolvaNode = {
  type: 'tolva-view',
  style: { padding: 12, gap: 12, borderRadius: 9, overflow: 'hidden' },
  alignItems: 'center',
  children: [
    {
      type: 'tolva-image',
      imageUrl: PICTURE,
      resizeMode: 'cover',
      style: { position: 'absolute', zIndex: -1, inset: 0 },
    },
    { type: 'tolva-text', text: 'Before', color: 'white', fontPreset: 'BODY_BOLD', rightImage: { ...round, size: 20 } },
    { type: 'tolva-future' } as never,
    { type: 'tolva-text', timestamp: Date.UTC(2024, 3, 3, 12), style: { color: '#FFE0A8' } },
    { type: 'tolva-image', imageUrl: PICTURE, size: 30 },
  ],
}

const banners: TolvaNode = {
  type: 'tolva-view',
  style: { gap: 8, flexWrap: 'wrap' },
  children: [0, 7, 950, 4999, 6005, 12000, 16969, 21000, 29000, 34999, 71000].map((rating) => ({
    type: 'tolva-cs2-premier-rating-banner',
    rating,
  })),
}

const overview: TolvaNode = {
  type: 'tolva-match-overview',
  backgroundImage: { imageUrl: PICTURE },
  leftImage: round,
  leftTopText: { text: 'Premier' },
  leftBottomText: { text: 'Mirage' },
  matchTime: { text: '8:30 PM' },
  matchDuration: { text: '42:10' },
  team1Name: { text: 'CT' },
  team1Score: { text: '13', color: '#7CFC9A' },
  team2Name: { text: 'T' },
  team2Score: { text: '9' },
}

const card: TolvaNode = {
  type: 'tolva-player-overview',
  playerDataKey: 'player',
  backgroundColors: ['#27306E', '#F58D6D'],
  playerData: Object.fromEntries(
    players.map((name, at) => [
      name,
      {
        leftImage: round,
        leftTopText: { text: 'MVP' },
        leftBottomText: { text: name },
        rightComponent: { type: 'tolva-cs2-premier-rating-banner', rating: 7000 * at },
        stats: ['Kills', 'Deaths', 'Damage'].map((label, column) => ({
          topText: { text: label },
          bottomText: { text: String(20 + at * 3 - column) },
        })),
      },
    ]),
  ),
}

const words = (text: string) => ({ type: 'tolva-text', text, fontPreset: 'SMALL_BOOK', numberOfLines: 1 }) as const

const table: TolvaNode = {
  type: 'tolva-table',
  selectedRowIdKey: 'player',
  canSelectRows: true,
  columns: [{ flex: 3 }, { flex: 1, justifyContent: 'center' }, { flex: 1, justifyContent: 'center' }],
  rowStyle: { padding: 10, backgroundColor: palette.white },
  headerStyle: { padding: 10, backgroundColor: palette.passiveGrey },
  rows: [
    { type: 'header', cells: ['Team', 'K', 'D'].map(words) },
    ...players.map((name, at) => ({
      type: 'row' as const,
      id: name,
      cells: [name, String(20 + at * 3), String(19 + at)].map(words),
    })),
  ],
}

const accuracy: TolvaNode = {
  type: 'tolva-view',
  style: { height: 130 },
  children: [{ type: 'tolva-three-part-accuracy', accuracies: [30, 57.5, 12.5] }],
}

const tabs: TolvaNode = {
  type: 'tolva-stationary-tab-view',
  tabs: ['Scoreboard', 'Rounds', 'Damage'].map((titleText) => ({
    titleText,
    topContent: words(`Above: ${titleText}`),
    bottomContent: {
      type: 'tolva-view',
      flexDirection: 'column',
      children: Array.from({ length: 12 }, (_, at) => words(`${titleText} ${at}`)),
    },
  })),
}

const draw = (node: TolvaNode) => <TolvaComponent data={TolvaComponentModel.read(node)} />

export default function TolvaComponentGallery() {
  const [screenModel] = useState(() => ServerDrivenScreenModel.create({ state: { state: { player: 'Ann' } } }))
  return (
    <>
      <Sample name="Texts, a date and pictures; an unknown node draws nothing">{draw(basics)}</Sample>
      <Sample name="Ratings">{draw(banners)}</Sample>
      <Sample name="A match">{draw(overview)}</Sample>
      <Sample name="A row chooses the player on the card">
        <ServerDrivenScreenContext value={{ screenModel }}>
          {draw(card)}
          {draw(table)}
        </ServerDrivenScreenContext>
      </Sample>
      <Sample name="Hits by part of the body">{draw(accuracy)}</Sample>
      <Sample name="Tabs" height={260}>
        {draw(tabs)}
      </Sample>
    </>
  )
}
