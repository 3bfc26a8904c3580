import { family } from './family'

/** What the app asks about itself. Terms and version are up to date. */
export const appServices = family()
  .get('/app-update-notice', (c) => c.json({ latestAppUpdateVersion: '1.0.0' }))
  .get('/user-policy-update-accepts/new-policy-update', (c) => c.json({ newPolicyUpdate: false, version: '1' }))
  .post('/user-policy-update-accepts/save-accept', (c) => c.json({}))
  .post('/user-feedback', (c) => c.json({}))
  .post('/metrics', (c) => c.json({}))
