import { wait } from 'app/utils/wait'
import { when } from 'mobx'
import { isAlive } from 'mobx-state-tree'
import type { Conversation } from './direct-message-context'
import type { presenceActions, streamActions, windowActions } from './live-actions'
import type { messageActions } from './message-actions'

type Self = Conversation &
  ReturnType<typeof messageActions> &
  ReturnType<typeof presenceActions> &
  ReturnType<typeof streamActions> &
  ReturnType<typeof windowActions>

const LONGEST_LOOK = 3000

export const catchUpActions = (self: Self) => {
  const look = async () => {
    await self.joinDM()
    await when(() => !isAlive(self) || !self.joiningDM || !!self.stream) // another window's join may be under way
    return isAlive(self) && self.readNewest()
  }
  return {
    /**
     * Reads the newest messages, to see whether one without an answer is among them. A chat that isn't open is joined for
     * it. False if the live database doesn't tell soon.
     */
    async catchUp(): Promise<boolean> {
      const hasLooked = await Promise.race([look(), wait(LONGEST_LOOK).then(() => false)])
      if (isAlive(self)) void self.leaveDM()
      return hasLooked
    },
  }
}
