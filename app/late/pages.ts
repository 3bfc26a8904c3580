import type { ComponentType } from 'react'

/** The screens by their routes' names. A route that is missing here says that it is being built. */
export const pages: Record<string, (() => ComponentType) | undefined> = {
  pdfViewerScreen: () => require('app/screens/pdf-viewer-screen').PdfViewerScreen,
  settingsScreen: () => require('app/screens/settings-screen').UserSettingsScreen,
  aboutTolvaScreen: () => require('app/screens/about-tolva-screen').AboutTolvaScreen,
  submitFeedbackScreen: () => require('app/screens/submit-feedback-screen').SubmitFeedbackScreen,
  specialTextInputScreen: () => require('app/screens/special-text-input-screen').SpecialTextInputScreen,
  lobbyLeaderSettingsScreen: () => require('app/screens/lobby-leader-settings-screen').LobbyLeaderSettingsScreen,
}
