import { Sample } from 'gallery/sample'
import { TextGradient } from './text-gradient'

export default () => (
  <Sample name="Across, down, and black without colours" style={{ alignItems: 'flex-start' }}>
    <TextGradient text="December" fontPreset="HEADING_BOLD" colors={['#5798FF', '#0047B7']} />
    <TextGradient text="December" fontPreset="HEADING_BLACK" colors={['#FF8B00', '#D42E2F']} isVertical />
    <TextGradient text="December" fontFamily="medium" fontSize="body" />
  </Sample>
)
