export { VerifiedNameModal } from './verified-name-modal'
