import { Sample } from 'gallery/sample'
import { Icon } from '../icon'
import { Button } from './button'

export default () => (
  <>
    <Sample name="Primary: at rest, disabled, busy, own fill">
      <Button text="Join Tolva" />
      <Button text="Join Tolva" disabled />
      <Button text="Join Tolva" loading />
      <Button text="Join Tolva" style={{ backgroundColor: '#000000', borderRadius: 7 }} disabled />
    </Sample>
    <Sample name="Transparent, also busy; basic with own look; link; round">
      <Button preset="transparent" text="Invite" />
      <Button preset="transparent" text="Invite" loading />
      <Button preset="basic" text="Login" style={{ borderWidth: 1 }} textStyle={{ color: 'black' }} />
      <Button preset="link" text="Didn’t receive code?" textStyle={{ color: '#3c68ae' }} />
      <Button preset="round" accessibilityLabel="Add">
        <Icon icon="plusWhite" />
      </Button>
    </Sample>
  </>
)
