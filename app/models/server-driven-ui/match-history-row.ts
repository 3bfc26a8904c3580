import type { MatchHistoryRowRecord } from 'app/api/records/server-driven-ui'
import { date, free, listOf, mapOf, orNull, plainModel, record, text } from '../helpers/plain-model'
import { SafeTolvaTextModel, SeparatedTextModel, TolvaImageModel, TolvaTextModel } from './text-and-image'
import { TolvaComponentModel } from './tolva-component'

export const MatchHistoryRowUIModel = plainModel(
  'MatchHistoryRowUI',
  record<MatchHistoryRowRecord>({
    matchId: text,
    timestamp: orNull(date, null),
    type: orNull(text, 'match-history-row'),
    filterTypes: orNull(mapOf(text), {}),
    backgroundImage: orNull(text),
    backgroundColor: orNull(text),
    leftComponent: TolvaComponentModel.read,
    images: orNull(listOf(TolvaImageModel.read), []),
    leftText: SafeTolvaTextModel,
    middleColumn: orNull(listOf(SeparatedTextModel.read), []),
    rightText: SafeTolvaTextModel,
    rightTextLabel: orNull(TolvaTextModel.read),
    rightComponent: TolvaComponentModel.read,
    containerStyle: orNull(free, {}),
  }),
  'matchId',
)
