import { Sample } from 'gallery/sample'
import { ReadMoreText } from './read-more-text'

const LONG = 'We play every evening and everybody is welcome. Rules stand on twitch.tv/nightowl, read them first. '

export default () => (
  <>
    <Sample name="Short; long; higher, with links">
      <ReadMoreText text="We play every evening." fontPreset="SMALL_BOOK" />
      <ReadMoreText text={LONG.repeat(3)} fontPreset="SMALL_BOOK" />
      <ReadMoreText text={LONG.repeat(4)} fontPreset="SUBBODY_BOOK" collapsedHeight={80} supportTextWithEntities />
    </Sample>
  </>
)
