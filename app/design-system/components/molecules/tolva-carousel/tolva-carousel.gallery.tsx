import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { View } from 'react-native'
import { Carousel } from '../../atoms/carousel'
import { DoublePress } from '../../atoms/double-press'
import { Text } from '../../atoms/text'
import { TolvaCarousel } from './tolva-carousel'

const WIDTH = 320
const colors = [palette.tolvaBlue, palette.onlineGreen, palette.notifyOrange, palette.twitchPurple, palette.cherryRed]

const Frame = ({ color, text }: { color: string; text: string }) => (
  <View style={{ height: 160, alignItems: 'center', justifyContent: 'center', backgroundColor: color }}>
    <Text text={text} color="white" fontPreset="HEADING_BOLD" />
  </View>
)

export default () => {
  const [index, setIndex] = useState<number>()
  const [presses, setPresses] = useState('Press me once or twice')
  return (
    <>
      <Sample name="TolvaCarousel: several frames; one">
        <TolvaCarousel
          frames={colors.map((color, place) => <Frame key={color} color={color} text={`Frame ${place}`} />)}
          width={WIDTH}
          height={160}
          onIndexChanged={setIndex}
        />
        <Text text={`Frame ${index} is shown`} fontPreset="TINY_BOOK" />
        <TolvaCarousel frames={[<Frame key="one" color={palette.black} text="Alone" />]} width={WIDTH} height={160} />
      </Sample>
      <Sample name="Carousel: the others are fainter" style={{ width: WIDTH }}>
        <Carousel
          data={colors}
          renderItem={({ item }) => <Frame color={item} text="Event" />}
          itemWidth={WIDTH - 60}
          inactiveSlideOpacity={0.9}
        />
      </Sample>
      <Sample name="DoublePress">
        <DoublePress onPress={() => setPresses('Once')} onDoublePress={() => setPresses('Twice')}>
          <Frame color={palette.darkGrey} text={presses} />
        </DoublePress>
      </Sample>
    </>
  )
}
