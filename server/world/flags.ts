import { stateSlice } from './world'

/** Remote feature flags, as strings. */
export const flags = stateSlice(
  (): Record<string, string> => ({
    shouldEnableFreeze: 'true',
    showAgeVerificationSettingsRow: 'true',
    showNewCommunityEventsTab_AppReorg: 'true',
    useNewShareSheet_PROD: 'true',
    useNewShareSheet_SANDBOX: 'true',
    useTextWithEntitiesCommentsScreen: 'true',
  }),
)
