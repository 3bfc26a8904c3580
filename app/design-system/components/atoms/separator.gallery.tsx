import { Sample } from 'gallery/sample'
import { Separator } from './separator'

export default () => (
  <Sample name="Plain; coloured; a gradient with stops">
    <Separator />
    <Separator color="#3C68AE" height={4} />
    <Separator gradient={['#FFFFFF', '#C4C4C4', '#FFFFFF']} locations={[0, 0.3, 1]} height={2} />
  </Sample>
)
