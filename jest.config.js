const preset = require('jest-expo/web/jest-preset')

module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{app,server}/**/*.test.ts?(x)'],
  testEnvironment: './jest.env.js',
  testTimeout: 20_000, // busy machines are slow
  setupFiles: ['./jest.setup.js'],
  // `@ronradtke` publishes untransformed JSX.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((one) => one.replace('(?!(', '(?!(@ronradtke|')),
  moduleNameMapper: {
    '^react-native$': 'react-native-web',
    '^ws$': require.resolve('ws'), // the server version, not the browser's
    ...preset.moduleNameMapper,
  },
}
