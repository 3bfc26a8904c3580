import { Screen } from 'app/components/screen'
import { ScrollContentContainer } from 'app/components/scroll-content-container'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { DiscoverCommunitiesContent } from './discover-communities-content'
import { MarkdownComponent } from './markdown-component'

/** Editors write the first line break of a title as "\n". */
const withLineBreak = (text?: string | null) => text?.replace('\\n', '\n') ?? ''

/** The home feed's tile that was pressed, as a page. */
export const HomeContentScreen = observer(function HomeContentScreen({ navigation }: ScreenProps<'homeContentScreen'>) {
  const { contentStore, navigationStore } = useStores()
  const tile = contentStore.currentTile
  useEffect(() => {
    // No tile is open after a reload, or if joining a community returns here after the tile was closed.
    if (!contentStore.currentTile) navigation.goBack()
    return navigation.addListener('beforeRemove', () => {
      if (!navigationStore.isModalTransitioning) contentStore.clearCurrentTile()
    })
  }, [contentStore, navigation, navigationStore])
  return (
    <Screen unsafe statusBarHidden backgroundColor={palette.white} testID="HomeContentScreen">
      <ScrollContentContainer
        contentTitle={withLineBreak(tile?.title)}
        contentSubheader={withLineBreak(tile?.subHeader)}
        contentImageURI={tile?.tileImage}
        contentImageString={tile?.tileImage ?? undefined}
        bubble={tile ?? {}}
        onClosePress={() => navigation.goBack()}
      >
        {tile?.contentType === 'communityDiscover' ? <DiscoverCommunitiesContent /> : <BasicContent />}
      </ScrollContentContainer>
    </Screen>
  )
})

const BasicContent = observer(function BasicContent() {
  return <MarkdownComponent contentMarkdown={useStores().contentStore.currentTile?.content ?? ''} />
})
