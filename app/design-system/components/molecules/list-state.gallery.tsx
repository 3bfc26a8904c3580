import { Sample } from 'gallery/sample'
import { ListState } from './list-state'

export default () => (
  <>
    <Sample name="Loading" height={160}>
      <ListState state="pending" onRetry={() => {}} />
    </Sample>
    <Sample name="Failed" height={260}>
      <ListState state="error" onRetry={() => {}} />
    </Sample>
    <Sample name="Empty" height={160}>
      <ListState state="done" onRetry={() => {}} tx="createLobby.noFriendsToShow" />
    </Sample>
  </>
)
