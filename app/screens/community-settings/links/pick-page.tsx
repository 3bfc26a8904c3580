import type { Result } from 'app/api/result'
import { ObjectListScreen, type ObjectRecord } from 'app/components/object-list-screen'
import { useTask } from 'app/dialogs/use-task'
import type { TxKey } from 'app/i18n/translate'
import type { Stale } from 'app/models/helpers/call-api'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'

interface PickPageProps {
  titleTx: TxKey
  rows: ObjectRecord[]
  load: () => Promise<Result | Stale>
  add: (communityId: string, id: string) => Promise<Result | Stale>
  goBack: () => void
}

/** A list to pick from, which closes once the choice is added. */
export const PickPage = observer(({ titleTx, rows, load, add, goBack }: PickPageProps) => {
  const { communityId, community, isGone, state, reload } = useSettingsPage(load)
  const { run, isBusy } = useTask()
  const [search, setSearch] = useState('')
  const pick = async ({ id = '' }: ObjectRecord) => {
    if (await run(() => add(communityId, id))) goBack()
  }
  if (isGone) return <NotFoundScreen />
  return (
    <ObjectListScreen
      headerTx={titleTx}
      data={community && rows.filter((row) => includesText(row.title ?? '', search))}
      isPeopleList
      listType="goNext"
      onSearch={setSearch}
      goBack={goBack}
      loading={isBusy}
      {...{ state }}
      onRetry={reload}
      emptyListTx="actionButtons.empty"
      onItemPress={(row) => void pick(row)}
    />
  )
})
