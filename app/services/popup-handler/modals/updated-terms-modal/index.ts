export { UpdatedTermsModal } from './updated-terms-modal'
