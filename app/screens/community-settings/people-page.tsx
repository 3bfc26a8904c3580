import { Screen } from 'app/components/screen'
import type { useLoad } from 'app/components/use-load'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import type { IconKey } from 'app/design-system/components/atoms/icon'
import { List } from 'app/design-system/components/atoms/list'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { Panel } from 'app/design-system/components/molecules/panel'
import type { TxKey } from 'app/i18n/translate'
import { type ColorKey, palette } from 'app/theme/design-system'
import { includesText } from 'app/utils/text'
import { type ReactElement, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { UserSearch } from './user-search'

interface Person {
  user_id: string
  username: string
  profilePicUrl?: string | null
  role?: string
}

interface PeoplePageProps<One extends Person> {
  titleTx: TxKey
  people: readonly One[]
  /** Ids of the chosen people, whose rows get the `chosen` mark; the others get `open`. */
  chosen: readonly (string | undefined)[]
  marks: Record<'chosen' | 'open', { icon: IconKey; color: ColorKey }>
  role: 'radio' | 'checkbox'
  isBusy: boolean
  /** Loads the people. */
  page: Pick<ReturnType<typeof useLoad>, 'state' | 'reload' | 'isRefreshing' | 'refresh'>
  /** Not called for a chosen radio. */
  onPress: (person: One) => void
  footer?: ReactElement | null
}

/** People to choose from, with a search. */
export function PeoplePage<One extends Person>(props: PeoplePageProps<One>) {
  const { titleTx, people, chosen, marks, role, isBusy, page, onPress, footer } = props
  const [search, setSearch] = useState('')
  const { bottom } = useSafeAreaInsets()
  return (
    <Screen backgroundColor={palette.white}>
      <NavigationBar backgroundColor="white" leftPreset="back_button" titleTx={titleTx} />
      <UserSearch onChangeText={setSearch} />
      <List
        data={people.filter(({ username }) => includesText(username, search))}
        extraData={[chosen, isBusy]}
        keepsPlace={false}
        keyExtractor={({ user_id }) => user_id}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        refreshing={page.isRefreshing}
        onRefresh={page.refresh}
        ListEmptyComponent={<ListState state={page.state} onRetry={page.reload} tx="common.noResults" />}
        ListFooterComponent={footer}
        renderItem={({ item }) => {
          const isChosen = chosen.includes(item.user_id)
          const { icon, color } = marks[isChosen ? 'chosen' : 'open']
          return (
            <Panel
              onPress={isBusy || (isChosen && role === 'radio') ? undefined : () => onPress(item)}
              accessibilityRole={role}
              aria-checked={isChosen}
              leftComponent={
                <UserAvatar size={42} source={{ uri: item.profilePicUrl ?? '' }} username={item.username} />
              }
              titleText={item.username}
              subTitleText={item.role}
              rightIcon={icon}
              rightIconSize={20}
              rightIconStyle={{ tintColor: palette[color] }}
            />
          )
        }}
      />
    </Screen>
  )
}
