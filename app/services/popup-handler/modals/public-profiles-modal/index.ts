export { PublicProfilesModal } from './public-profiles-modal'
