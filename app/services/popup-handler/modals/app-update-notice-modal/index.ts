export { AppUpdateNoticeModal } from './app-update-notice-modal'
