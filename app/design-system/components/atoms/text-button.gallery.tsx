import { Sample } from 'gallery/sample'
import { TextButton } from './text-button'

export default () => (
  <Sample name="At rest; other colour and size; disabled" style={{ alignItems: 'flex-start' }}>
    <TextButton text="Show all" onPress={() => {}} />
    <TextButton text="Leave community" color="cherryRed" fontSize="body" onPress={() => {}} />
    <TextButton text="Resend code" disabled color="grey" />
  </Sample>
)
