import { type Instance, types } from 'mobx-state-tree'
import { safeTypeDefault } from '../helpers/fields'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const DeviceOrientations = ['PORTRAIT', 'LANDSCAPE', 'LANDSCAPE_REVERSE'] as const
export type DeviceOrientation = (typeof DeviceOrientations)[number]

export const DeviceStoreModel = types
  .model('DeviceStore', {
    /** The device's physical orientation, even if the screen is locked to another. Updated during full-screen video. */
    deviceOrientation: safeTypeDefault(types.enumeration([...DeviceOrientations]), 'PORTRAIT'),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => setters(self, 'deviceOrientation'))

export interface DeviceStore extends Instance<typeof DeviceStoreModel> {}
