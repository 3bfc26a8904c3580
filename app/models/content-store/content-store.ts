import { convertTextWithEntitiesLinks } from 'app/utils/text-entities/links'
import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const ContentStoreModel = types
  .model('ContentStore')
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** The same text with links on the addresses in it that lead to accepted domains. */
    makeTextWithEntities(content: Parameters<typeof convertTextWithEntitiesLinks>[0]) {
      return convertTextWithEntitiesLinks(content, self.rootStore.featureFlagStore.acceptedLinkDomains())
    },
  }))

export interface ContentStore extends Instance<typeof ContentStoreModel> {}
