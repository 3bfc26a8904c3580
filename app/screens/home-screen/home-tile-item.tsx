import { NavigationContext } from '@react-navigation/native'
import { goToHomeContentScreen } from 'app/go-to'
import type { HomeTile } from 'app/models/content-store/home-feed'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { ContentTile } from './content-tile'

const lookOf = (tile: HomeTile) => ({
  tileSize: tile.tileSize,
  title: tile.tileTitle,
  subheader: tile.tileSubHeader,
  textColor: tile.tileTextColor,
  imageSource: tile.tileImage,
  bubbleText: tile.bubbleText,
  bubbleColor: tile.bubbleColor,
  bubbleTextColor: tile.bubbleTextColor,
  bubbleBorderColor: tile.bubbleBorderColor,
  textJustifyContent: tile.tileTextVerticalAlign,
})

/** A featured tile, or one among the posts. */
export const HomeTileItem = observer(function HomeTileItem({ item }: { item: HomeTile }) {
  const { contentStore } = useStores()
  const navigation = use(NavigationContext)
  const open = () => {
    contentStore.setCurrentTile(item)
    contentStore.setUserContentViewed('home-tile', item.id)
    goToHomeContentScreen(navigation)
  }
  return <ContentTile {...lookOf(item)} accessibilityLabel="Home.TileItem" onPress={open} />
})

export const PatchNoteItem = observer(function PatchNoteItem({ item }: { item: HomeTile }) {
  const { contentStore } = useStores()
  const navigation = use(NavigationContext)
  const open = () => {
    contentStore.setCurrentTile(item)
    goToHomeContentScreen(navigation)
  }
  return <ContentTile {...lookOf(item)} onPress={open} />
})
