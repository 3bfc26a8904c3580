import type { NavigationBarRecord, ServerDrivenScreenRecord, ShareAction } from 'app/api/records/server-driven-ui'
import type { ShareObject } from 'app/api/records/share-object'
import { isRecord } from 'app/utils/is-record'
import { free, mapOf, number, oneOf, orNull, plainModel, type Read, record, text } from '../helpers/plain-model'
import { TolvaComponentModel } from './tolva-component'

const idOrNull = orNull(text, '')

export const TolvaShareMatchDetailsAction = plainModel(
  'TolvaShareMatchDetailsAction',
  record<ShareObject>({
    share_type: oneOf('match-details'),
    data: record({ user_id: idOrNull, game_id: idOrNull, match_stats_id: idOrNull }),
  }),
)

/** Other types, which later versions may add, aren't validated. */
const readShareObject = (value: unknown = null) =>
  isRecord(value) && value.share_type === 'match-details'
    ? TolvaShareMatchDetailsAction.read(value)
    : (value as ShareObject | null)

export const TolvaShareActionModel = plainModel(
  'TolvaShareAction',
  record<ShareAction>({ type: oneOf('tolva-share-action'), data: readShareObject }),
)

export const TolvaNavigationBarModel = plainModel(
  'ServerDrivenScreen',
  record<NavigationBarRecord>({
    titleText: orNull(text, ''),
    titleTx: orNull(text, ''),
    titleTxOptions: mapOf(text),
    titleComponent: TolvaComponentModel.read,
    rightIcon: orNull(text, ''),
    rightIconColor: orNull(text, null),
    rightIconSize: orNull(number, null),
    onRightPress: orNull(TolvaShareActionModel.read),
  }),
)

const readNavigationBar: Read<NavigationBarRecord> = (value) => TolvaNavigationBarModel.read(value ?? {})

/** A whole page. */
export const readScreenDocument = record<ServerDrivenScreenRecord>({
  state: mapOf(free),
  component: TolvaComponentModel.readOnce,
  navigationBar: readNavigationBar,
})
