import { Button } from 'app/design-system/components/atoms/button'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { HeaderRow } from './header-row'
import { LabelRow } from './label-row'
import { UserRow } from './user-row'

const LONG = 'the one with the longest name in the whole of this lobby'

export default () => (
  <>
    <Sample name="UserRow: online, away, presence unknown" style={{ marginHorizontal: -16 }}>
      <UserRow title="nightowl" avatar={PICTURE} verified isOnline subTitle="In a lobby" onPressButton={() => {}} />
      <UserRow title="Red Fox" isOnline={false} rightIcon="rightCarrot" onPressButton={() => {}} />
      <UserRow title={LONG} verified subTitle={LONG} rightComponent={<Button preset="cta_small" text="Invite" />} />
      <UserRow />
    </Sample>
    <Sample name="HeaderRow and LabelRow around others" style={{ marginHorizontal: -16, gap: 0 }}>
      <HeaderRow titleText="People you played with" />
      <UserRow title="Mira" avatarSize={32} titleFontPreset="SUBBODY_MEDIUM" />
      <LabelRow text="Only they can see that you are online." />
    </Sample>
  </>
)
