import type { KnownNode, TolvaNode } from 'app/api/records/server-driven-ui'
import { isRecord } from 'app/utils/is-record'
import { type ComponentType, memo } from 'react'
import { TolvaImage } from '../../atoms/tolva-image'
import { TolvaText } from '../../atoms/tolva-text'
import { TolvaThreePartAccuracy } from '../tolva-three-part-accuracy'
import type { DrawNode, ElementProps } from './element.types'
import { TolvaCS2PremierRatingBanner } from './tolva-cs2-premier-rating-banner'
import { TolvaMatchOverview } from './tolva-match-overview'
import { TolvaPlayerOverview } from './tolva-player-overview'
import { TolvaStationaryTabView } from './tolva-stationary-tab-view'
import { TolvaTable } from './tolva-table'
import { TolvaView } from './tolva-view'

type Type = NonNullable<KnownNode['type']>

/** Memoised, so that unchanged nodes don't re-render. */
const elements = {
  'tolva-view': memo(TolvaView),
  'tolva-text': memo(TolvaText),
  'tolva-image': memo(TolvaImage),
  'tolva-stationary-tab-view': memo(TolvaStationaryTabView),
  'tolva-match-overview': memo(TolvaMatchOverview),
  'tolva-player-overview': memo(TolvaPlayerOverview),
  'tolva-cs2-premier-rating-banner': memo(TolvaCS2PremierRatingBanner),
  'tolva-table': memo(TolvaTable),
  'tolva-three-part-accuracy': memo(TolvaThreePartAccuracy),
} satisfies { [Name in Type]: ComponentType<ElementProps<Extract<KnownNode, { type: Name }>>> }

const draw: DrawNode = (node, key) => {
  const type = isRecord(node) ? node.type : undefined
  if (typeof type !== 'string' || !Object.hasOwn(elements, type)) return null
  const Element = elements[type as Type] as ComponentType<ElementProps<TolvaNode>>
  return <Element key={key} data={node} draw={draw} />
}

/** Renders a server-driven node, or nothing if this version of the app doesn't know its type. */
export const TolvaComponent = ({ data }: { data?: TolvaNode }) => draw(data)
