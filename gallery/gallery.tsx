import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { spacing } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { loadFonts } from 'app/theme/load-fonts'
import { use, useRef, useState, useSyncExternalStore } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Frame } from './frame'
import { Heard } from './heard'
import { type Page, pages } from './pages'

const fonts = loadFonts()

export function Gallery() {
  use(fonts)
  const name = useSyncExternalStore(onHashChange, () => location.hash.slice(1))
  const page = pages.find((one) => one.name === name)
  return (
    <Frame>
      <View style={styles.screen}>{page ? <OnePage key={name} {...page} /> : <Contents />}</View>
    </Frame>
  )
}

const onHashChange = (listener: () => void) => {
  window.addEventListener('hashchange', listener)
  return () => window.removeEventListener('hashchange', listener)
}

const OnePage = ({ name, getSamples }: Page) => {
  const Samples = getSamples()
  const samples = useRef<View>(null)
  const [isHeard, setIsHeard] = useState(false)
  return (
    <>
      <View style={styles.bar}>
        <a href="#all" style={styles.link}>
          <Text text="‹ All" color="tolvaBlue" fontPreset="SMALL_MEDIUM" />
        </a>
        <Text text={name} fontPreset="SMALL_BOLD" style={styles.name} />
        <TextButton text="What is heard" onPress={() => setIsHeard(!isHeard)} />
      </View>
      <ScrollView contentContainerStyle={styles.page}>
        <View ref={samples} style={styles.samples}>
          <Samples />
        </View>
        {isHeard ? <Heard samples={samples} /> : null}
      </ScrollView>
    </>
  )
}

const Contents = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <Text text="Components" fontPreset="HEADING_BOLD" />
    {Object.entries(Object.groupBy(pages, (page) => page.group)).map(([group, members = []]) => (
      <View key={group}>
        <Text text={group} fontPreset="SMALL_MEDIUM" color="darkGrey" style={styles.group} />
        {members.map(({ name }) => (
          <a key={name} href={`#${name}`} style={styles.link}>
            <Text text={name} fontPreset="BODY_BOOK" style={styles.row} />
          </a>
        ))}
      </View>
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  bar: { flexDirection: 'row', gap: spacing[4], padding: spacing[3], backgroundColor: palette.navBG },
  name: { flex: 1 },
  samples: { gap: spacing[5] },
  page: { padding: spacing[4], gap: spacing[5] },
  group: { textTransform: 'capitalize', paddingBottom: spacing[1] },
  row: { paddingVertical: spacing[2] },
  link: { textDecorationLine: 'none' },
})
