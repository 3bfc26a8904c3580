export { CreateButton } from './create-button'
