import { Sample } from 'gallery/sample'
import { TextLink } from './text-link'

export default () => (
  <Sample name="Plain; in another font and colour">
    <TextLink tx="common.learnMore" url="example.com" />
    <TextLink text="What happens to my data?" url="https://example.com/data" fontPreset="BODY_MEDIUM" color="grey" />
  </Sample>
)
