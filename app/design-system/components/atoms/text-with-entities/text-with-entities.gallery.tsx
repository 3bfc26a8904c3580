import type { TextEntityRecord } from 'app/api/records/text-entities'
import { Sample } from 'gallery/sample'
import { TextWithEntities } from './text-with-entities'

const TEXT = '@nightowl is live again: twitch.tv/nightowl, and @ana joins at eight'
const mention = (start: number, end: number): TextEntityRecord => ({
  type: 'user',
  range: { start, end },
  data: { user_id: 'ana' },
})
const link = (start: number, end: number): TextEntityRecord => ({
  type: 'link',
  range: { start, end },
  data: { url: TEXT.slice(start, end) },
})
const full = { text: TEXT, entities: [mention(49, 53), mention(0, 9), link(25, 43)] }

export default () => (
  <>
    <Sample name="Mentions and a link; in other colours">
      <TextWithEntities textWithEntities={full} fontPreset="SUBBODY_BOOK" />
      <TextWithEntities textWithEntities={full} fontPreset="BODY_BOOK" color="darkGrey" entityColor="cherryRed" />
      <TextWithEntities
        textWithEntities={full}
        color="white"
        linkTextProps={{ color: 'white' }}
        userTextProps={{ color: 'white' }}
        style={{ backgroundColor: '#3C68AE', padding: 12, borderRadius: 12 }}
      />
    </Sample>
    <Sample name="Cut after a line; overlapping and impossible ranges; nothing">
      <TextWithEntities textWithEntities={full} numberOfLines={1} />
      <TextWithEntities
        textWithEntities={{ text: TEXT, entities: [link(25, 43), mention(30, 52), mention(60, 900)] }}
      />
      <TextWithEntities textWithEntities={{}} />
    </Sample>
  </>
)
