import type { ListObject } from 'app/components/object-list-item'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'

export const personRow = ({ username, profilePicUrl }: LobbyPerson, subTitle?: string): ListObject => ({
  title: username,
  subTitle,
  iconSource: { uri: profilePicUrl ?? undefined },
})
