import { Sample } from 'gallery/sample'
import { Loader } from './loader'

export default () => (
  <Sample name="Sizes and colours" row>
    <Loader />
    <Loader size={14} color="#D42E2F" />
    <Loader size={40} color="#999999" />
  </Sample>
)
