export * from './pressable-opacity'
