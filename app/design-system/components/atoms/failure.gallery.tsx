import { Sample } from 'gallery/sample'
import { Failure } from './failure'

export default () => (
  <Sample name="In place of a page that can be left" height={400}>
    <Failure onRetry={() => {}} onBack={() => {}} />
  </Sample>
)
