export { DeviceHandler } from './device-handler'
