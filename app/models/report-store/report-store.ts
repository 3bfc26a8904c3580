import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const ReportStoreModel = types.model('ReportStore').extend(withEnvironment).extend(withRootStore)

export interface ReportStore extends Instance<typeof ReportStoreModel> {}
