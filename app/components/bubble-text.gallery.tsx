import { themePalette } from 'app/theme'
import { Sample } from 'gallery/sample'
import { BubbleText } from './bubble-text'
import { BulletItem } from './bullet-item'
import { FilterItemLayout } from './filter-item-layout'
import { FormRow, PRESETS } from './form-row'
import { Text } from './legacy/text'

export default () => (
  <>
    <Sample name="As it is; coloured" row>
      <BubbleText bubbleText="New" />
      <BubbleText bubbleText="Ends soon" bubbleColor="#FBA928" bubbleTextColor="#000000" bubbleBorderColor="#000000" />
    </Sample>
    <Sample name="Filters" row>
      <FilterItemLayout tx="userMatchHistory.types" />
      <FilterItemLayout tx="common.done" />
    </Sample>
    <Sample name="Form rows" style={{ gap: 0 }}>
      {(['top', 'middle', 'bottom', 'clear', 'soloRound', 'clear', 'soloStraight'] as const).map((preset, place) => (
        <FormRow key={place} preset={preset}>
          <Text preset="text" text={preset in PRESETS ? preset : ''} />
        </FormRow>
      ))}
    </Sample>
    <Sample name="Points" style={{ gap: 0, paddingHorizontal: 16, backgroundColor: themePalette.offBlack }}>
      <BulletItem text="Play with people who play like you" />
      <BulletItem text="Say when you are on, and for how long; others see it before they ask you to join their lobby" />
    </Sample>
  </>
)
