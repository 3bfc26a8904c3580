import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { Text } from '../legacy/text'
import { ScrollContentContainer } from './scroll-content-container'

const words = 'Everybody brings a friend, and the winners choose what is played next week. '.repeat(14)
const texts = { contentSubheader: 'Community night', contentTitle: 'Eight teams, one trophy', onClosePress: () => {} }

export default () => (
  <>
    <Sample name="The cross turns black over the words" height={460} style={{ marginHorizontal: -16 }}>
      <ScrollContentContainer
        {...texts}
        contentImageURI={PICTURE}
        contentImageString={PICTURE}
        bubble={{ bubbleText: 'New' }}
      >
        <Text preset="text" text={words} />
      </ScrollContentContainer>
    </Sample>
    <Sample name="Without a picture" height={200} style={{ marginHorizontal: -16 }}>
      <ScrollContentContainer {...texts} bubble={{}} />
    </Sample>
  </>
)
