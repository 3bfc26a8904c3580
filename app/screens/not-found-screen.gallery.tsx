import { InNavigator } from 'gallery/in-navigator'
import { Sample } from 'gallery/sample'
import { NotFoundScreen } from './not-found-screen'

export default () => (
  <Sample name="In place of a page" height={700} style={{ marginHorizontal: -16 }}>
    <InNavigator>
      <NotFoundScreen />
    </InNavigator>
  </Sample>
)
