import { Sample } from 'gallery/sample'
import { InfoBanner } from './info-banner'

export default () => (
  <Sample name="One line; long, with another icon">
    <InfoBanner text="Only friends can see this." />
    <InfoBanner
      icon="lock"
      iconColor="tolvaBlue"
      iconSize={18}
      text="This lobby is private. Ask somebody who is in it to invite you, or wait until the leader opens it to all."
    />
  </Sample>
)
