import { PrivatePlaceholder } from 'app/components/private-placeholder'

/** In place of the tabs, for people whom the community keeps out. */
export const PrivateCommunityPlaceholder = PrivatePlaceholder
