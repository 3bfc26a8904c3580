import { ObjectTypes } from 'app/api/records/object-types'
import { type Instance, types } from 'mobx-state-tree'
import { safeBoolean, safeNumber, safeServerDate, safeString } from '../helpers/fields'
import { setters } from '../helpers/setters'
import { TolvaObjectModel } from '../records/tolva-object'

export const EventModel = TolvaObjectModel.named('Event')
  .props({
    objectType: types.optional(types.literal(ObjectTypes.event), ObjectTypes.event),
    name: types.string,
    img_url: types.string,
    community_id: safeString(null),
    gameName: safeString(null),
    hostName: safeString(null),
    hostVerified: safeBoolean(null),
    start_timestamp: safeServerDate(),
    end_timestamp: safeServerDate(),
    /** A date's text: when the results became final. */
    finalized_at: safeString(null),
    /** 0 for a draft. */
    published: safeNumber(),
    /** The server has said then that there are new results. */
    latestResultsDatapushTimestamp: safeServerDate(),
  })
  .views((self) => ({
    get hasStarted() {
      return Boolean(self.start_timestamp && self.start_timestamp.getTime() <= Date.now())
    },
    get hasEnded() {
      return Boolean(self.end_timestamp && self.end_timestamp.getTime() <= Date.now())
    },
  }))
  .actions((self) => setters(self, 'latestResultsDatapushTimestamp'))

export interface Event extends Instance<typeof EventModel> {}
