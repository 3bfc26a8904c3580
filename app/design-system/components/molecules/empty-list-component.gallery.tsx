import { Sample } from 'gallery/sample'
import { EmptyListComponent } from './empty-list-component'

export default () => (
  <Sample name="In the middle of what is free" height={400}>
    <EmptyListComponent point="Violation Log" />
  </Sample>
)
