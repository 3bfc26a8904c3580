import { Sample } from 'gallery/sample'
import { Gutter } from '../gutter'
import { VirtualizedList } from '../virtualized-list'
import { Wallpaper } from '../wallpaper'
import { FlexView } from './flex-view'
import { Text } from './text'

export default () => (
  <>
    <Sample name="A column, a row, gaps between">
      <FlexView>
        <Text preset="text" text="One" />
        <Gutter vertical />
        <Text preset="text" text="Two" />
      </FlexView>
      <FlexView flexDirection="row" justifyContent="center">
        <Text preset="text" text="Left" />
        <Gutter amount={40} />
        <Text preset="text" text="Right" />
      </FlexView>
    </Sample>
    <Sample name="Wallpaper behind a page that scrolls as one" height={500}>
      <Wallpaper />
      <VirtualizedList contentContainerStyle={{ padding: 16 }}>
        <Text preset="bold" text="Over the hills" />
        <Gutter vertical amount={600} />
        <Text preset="bold" text="The end" />
      </VirtualizedList>
    </Sample>
  </>
)
