import { BeingBuiltScreen } from 'app/screens/being-built-screen'
import { EndorseUser } from 'app/screens/lobby-sheet/endorse-user'
import { LobbyDetails } from 'app/screens/lobby-sheet/lobby-details'
import { Login } from 'app/screens/welcome-screen/login'
import { PhoneOnboarding } from 'app/screens/welcome-screen/phone-onboarding'
import { ImageCropperHost } from 'app/services/image-picker/image-cropper-host'
import { CurrentPopup } from 'app/services/popup-handler/current-popup'
import type { ComponentType } from 'react'
import { pages } from './pages'

/** What the first page does without. Each part's code runs when it is first drawn. */
export const lateParts = {
  getPage: (name: string): ComponentType => pages[name]?.() ?? BeingBuiltScreen,
  getLogin: () => Login,
  getPhoneOnboarding: () => PhoneOnboarding,
  getLobbyDetails: () => LobbyDetails,
  getEndorseUser: () => EndorseUser,
  getCurrentPopup: () => CurrentPopup,
  getImageCropperHost: () => ImageCropperHost,
}
