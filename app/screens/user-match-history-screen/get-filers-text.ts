import type { ActRecord } from 'app/api/records/match-stats'
import { translate } from 'app/i18n/translate'
import { upperFirst } from 'app/utils/text'

/** "Competitive + 1 • E5A2": the first choice of each kind, and how many more. */
export function getFilersText(selectedTypes: string[], selectedActs: ActRecord[]) {
  const hasAllTypes = selectedTypes[0] === 'all'
  const shorten = ([first = '', ...others]: string[]) => (others.length ? `${first} + ${others.length}` : first)
  const types = shorten(
    hasAllTypes
      ? [translate('userMatchHistory.all')]
      : selectedTypes.map((type, place) => (place ? type : upperFirst(type))),
  )
  const acts = shorten(selectedActs.map(({ actNameShort }) => actNameShort))
  if (selectedActs[0]?.actName === 'All') return types
  return hasAllTypes && selectedActs.length === 1 ? acts : `${types} • ${acts}`
}
