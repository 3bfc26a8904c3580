export { type InfoBarBadge, UserInfoBar, type UserInfoBarProps } from './user-info-bar'
