import { Sample } from 'gallery/sample'
import { Loader } from './loader'

export default () => (
  <Sample name="Large, small, coloured" row style={{ gap: 24 }}>
    <Loader />
    <Loader size="small" />
    <Loader size="small" color="#999999" />
  </Sample>
)
