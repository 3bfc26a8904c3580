export { GlobalVoiceIndicator } from './global-voice-indicator'
