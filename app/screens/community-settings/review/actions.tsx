import { Separator } from 'app/design-system/components/atoms/separator'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { Select } from 'app/design-system/components/molecules/select'
import { type CommunityReviewAction, isReport } from 'app/models/community-settings-store/moderation-records'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { isNamed } from '../user-search'
import { useReportScreenContext } from './report-screen-context'
import { ReviewItem } from './review-item'

type Kind = 'Violation' | 'Media'
const kindOf = (item: CommunityReviewAction): Kind => (isReport(item) ? 'Violation' : 'Media')

const namesOf = (item: CommunityReviewAction) =>
  isReport(item) ? [item.reportedUser?.username, item.reporterUser?.username] : [item.poster.name]

interface ActionsProps {
  items: readonly CommunityReviewAction[]
  defaultActionType?: Kind
}

/** The queue, narrowed by kind and by name. */
export const Actions = observer(({ items, defaultActionType }: ActionsProps) => {
  const { search } = useReportScreenContext()
  const [chosen, setChosen] = useState<string>(defaultActionType ?? '')
  const kinds = [...new Set(items.map(kindOf))].map((id) => ({
    id,
    title: `${id} (${items.filter((item) => kindOf(item) === id).length})`,
  }))
  // Once the last item of a kind is settled, the other kinds are shown.
  const kind = kinds.some(({ id }) => id === chosen) ? chosen : ''
  const shown = items.filter((item) => (!kind || kindOf(item) === kind) && isNamed(search, namesOf(item)))
  return (
    <>
      <Text
        tx="reportReview.haveToReview"
        txOptions={{ count: items.length }}
        fontPreset="SUBBODY_BOOK"
        style={styles.count}
      />
      <View style={styles.kinds}>
        <Select items={kinds} selectedItem={kind} onPress={(id) => setChosen(id === kind ? '' : id)} />
      </View>
      <FlatList
        role="list"
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ReviewItem item={item} />}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<ListState state="done" onRetry={() => {}} tx="common.noResults" />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </>
  )
})

const styles = StyleSheet.create({
  count: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(8) },
  kinds: { marginLeft: moderateScale(20) },
  list: { flexGrow: 1, paddingBottom: moderateScale(40) },
})
