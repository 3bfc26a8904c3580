import { Avatar, type AvatarProps } from './avatar'

export const UserAvatar = ({ username, ...props }: AvatarProps & { username?: string | null }) =>
  Avatar({ altString: username, ...props })

export const CommunityAvatar = ({ communityName, ...props }: AvatarProps & { communityName?: string | null }) => (
  <Avatar altString={communityName} altIcon="people" {...props} />
)

export const EventAvatar = ({ eventName, ...props }: AvatarProps & { eventName?: string | null }) => (
  <Avatar altString={eventName} altIcon="calendar" {...props} />
)
