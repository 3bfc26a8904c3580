import { Sample } from 'gallery/sample'
import { StatusChip } from './status-chip'

export default () => (
  <Sample name="Small, large, coloured, with a gradient" row>
    <StatusChip text="Live" />
    <StatusChip text="Sign-up is open" size="large" />
    <StatusChip text="Full" backgroundColor="#D42E2F" />
    <StatusChip text="Finals" size="large" backgroundColors={['#5798FF', '#0047B7']} />
    <StatusChip text="Finals of the second season of the evening league" size="large" backgroundColor="#656A74" />
  </Sample>
)
