import type { TaggedScreenItem } from 'app/components/media'
import { Screen } from 'app/components/screen'
import { SectionsList } from 'app/components/sections-list'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { useEffect } from 'react'
import { TaggedEventRow } from './tagged-event-row'
import { TaggedRow } from './tagged-row'

const kinds: TaggedScreenItem['type'][] = ['game', 'event', 'community', 'user']

/** Everything that a post is tagged with. */
export const TaggedScreen = ({ route }: ScreenProps<'taggedScreen'>) => {
  const { eventStore } = useStores()
  const { items } = route.params
  useEffect(() => {
    for (const { id, type } of items) if (type === 'event') void eventStore.fetchEvent(id)
  }, [items, eventStore])

  const sections = kinds
    .map((kind) => ({
      title: translate(`common.${kind}`) ?? undefined,
      data: items.filter(({ type }) => type === kind),
    }))
    .filter(({ data }) => data.length)
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white} testID="Tagged.Screen">
      <NavigationBar backgroundColor="white" leftPreset="back_button" titleTx="common.tags" />
      <SectionsList<TaggedScreenItem, (typeof sections)[number]>
        sections={sections}
        initialNumToRender={15}
        renderSectionHeader={({ section }) => <HeaderRow titleText={section.title} />}
        renderItem={({ item }) => (item.type === 'event' ? <TaggedEventRow item={item} /> : <TaggedRow item={item} />)}
      />
    </Screen>
  )
}
