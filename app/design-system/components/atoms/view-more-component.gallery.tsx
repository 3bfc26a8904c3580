import { Sample } from 'gallery/sample'
import { ViewMoreComponent } from './view-more-component'

export default () => (
  <Sample name="Short and long">
    <ViewMoreComponent point="Penalties" />
    <ViewMoreComponent point="the roles that members of a community can have" />
  </Sample>
)
