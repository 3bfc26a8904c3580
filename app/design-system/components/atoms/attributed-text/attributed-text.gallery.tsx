import { Sample } from 'gallery/sample'
import { AttributedText } from './attributed-text'
import { parseAttributedString } from './parse-attributed-string'

const title = (str: string) =>
  parseAttributedString({
    str,
    defaultTextProps: { fontPreset: 'SUBBODY_BOOK' },
    boldedTextProps: { fontPreset: 'SUBBODY_BOLD' },
  })

export default () => (
  <>
    <Sample name="Parts of a title stand out; cut after three lines">
      <AttributedText sections={title('<b>nightowl</b> applauded your post')} />
      <AttributedText
        numberOfLines={3}
        sections={title(
          `<b>nightowl</b>, <b>redfox</b> and 12 others are coming to <b>The long night of short games</b>. ${'Bring snacks. '.repeat(9)}`,
        )}
      />
    </Sample>
    <Sample name="Sections with fonts and words of their own">
      <AttributedText
        fontPreset="SMALL_BOOK"
        color="darkGrey"
        sections={[{ text: '1,204 ', fontPreset: 'HEADING_BOLD' }, { text: 'points, ' }, { tx: 'common.learnMore' }]}
      />
    </Sample>
  </>
)
