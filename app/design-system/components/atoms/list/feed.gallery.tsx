import { NavigationContainer, useNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { spacing } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { action, observable } from 'mobx'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { NavigationBar } from '../../molecules/navigation-bar'
import { Panel } from '../../molecules/panel'
import { VerifiedText } from '../../molecules/verified-text'
import { UserAvatar } from '../avatar'
import { Button } from '../button'
import { FlexView } from '../flex-view'
import type { IconKey } from '../icon'
import { IconButton } from '../icon-button'
import { Image } from '../image'
import { PressableOpacity } from '../pressable-opacity'
import { StatusChip } from '../status-chip'
import { Text } from '../text'
import { List } from './list'
import type { ListRenderItem } from './list.types'
import type { RowChange } from './rows-in-view'

const kinds = ['words', 'picture', 'words', 'event', 'friend'] as const
const names = ['nightowl', 'Red Fox', 'Mira', 'Jonas', 'Kai the Second']
const words = [
  'Anyone up for a round?',
  'We are two and need one more who can heal. Voice is on, snacks are your own business.',
  'What a final! Twelve minutes without a single point, and then this. I still can’t feel my hands, and my neighbours have learned a few new words.',
]
const actions: IconKey[] = ['applaud', 'commentOutline', 'share', 'ellipsis']

const rows = Array.from({ length: 2000 }, (_, place) => ({
  id: `row-${place}`,
  number: place + 1,
  kind: kinds[(place * 7) % kinds.length] ?? 'words',
  name: names[place % names.length] ?? '',
  text: words[(place * 5) % words.length] ?? '',
}))
type Row = (typeof rows)[number]

function Post({ name, number, text, kind }: Row) {
  const navigation = useNavigation<{ navigate: (screen: string) => void }>()
  return (
    <PressableOpacity style={styles.post} onPress={() => navigation.navigate('post')}>
      <FlexView alignItems="center" style={styles.line}>
        <UserAvatar username={name} size={36} onlineStatus="online" />
        <VerifiedText text={name} verified={number % 3 === 0} fontPreset="SUBBODY_MEDIUM" />
        <Text text={`${number}`} fontPreset="TINY_BOOK" color="grey" />
      </FlexView>
      <Text text={text} fontPreset="SUBBODY_BOOK" />
      {kind === 'picture' ? <Image source={PICTURE} style={styles.picture} /> : null}
      <FlexView justifyContent="space-between" style={styles.actions}>
        {actions.map((icon) => (
          <IconButton key={icon} icon={icon} accessibilityLabel={icon} size={20} color="darkGrey" hitSlop={10} />
        ))}
      </FlexView>
    </PressableOpacity>
  )
}

const Event = ({ number }: Row) => (
  <View style={styles.post}>
    <Image source={PICTURE} style={styles.event}>
      <StatusChip text="Sign-up is open" />
    </Image>
    <Text text={`Evening cup, round ${number}`} fontPreset="BODY_MEDIUM" />
  </View>
)

const Friend = ({ name, number }: Row) => (
  <Panel
    leftComponent={<UserAvatar username={name} size={42} />}
    titleText={name}
    subTitleText={`${number} games together`}
    rightComponent={<Button preset="cta_small" text="Add" />}
    containerStyle={{ backgroundColor: palette.white }}
  />
)

const components = { words: Post, picture: Post, event: Event, friend: Friend }

const renderItem: ListRenderItem<Row> = ({ item }) => {
  const Component = components[item.kind]
  return <Component {...item} />
}

const seen = observable.set<string>()
const see = action((changed: RowChange<Row>[]) => {
  for (const { key } of changed) seen.add(key)
})

const Feed = () => (
  <List
    data={rows}
    renderItem={renderItem}
    keyExtractor={({ id }) => id}
    getItemType={({ kind }) => kind}
    onViewableItemsChanged={({ changed }) => see(changed)}
  />
)

const Counter = observer(() => <Text text={`${seen.size} seen`} fontPreset="SMALL_MEDIUM" style={styles.count} />)

const Stack = createNativeStackNavigator()

export default () => (
  <Sample name="2000 rows; a post opens, and the feed is where it was" height={700} style={styles.sample}>
    <Counter />
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="feed" component={Feed} />
        <Stack.Screen name="post">{() => <NavigationBar leftPreset="back_button" titleText="Post" />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </Sample>
)

const styles = StyleSheet.create({
  sample: { marginHorizontal: -spacing[4] },
  count: { paddingHorizontal: spacing[4] },
  post: {
    padding: spacing[4],
    gap: spacing[3],
    borderBottomWidth: 8,
    borderColor: palette.passiveGrey,
    backgroundColor: palette.white,
  },
  line: { gap: spacing[2] },
  picture: { width: '100%', height: 220, borderRadius: 12 },
  event: { width: '100%', height: 120, borderRadius: 12, alignItems: 'flex-start', padding: spacing[3] },
  actions: { paddingHorizontal: spacing[2] },
})
