const preset = require('jest-expo/web/jest-preset')

module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{app,server}/**/*.test.ts?(x)'],
  testEnvironment: './jest.env.js',
  setupFiles: ['./jest.setup.js'],
  moduleNameMapper: { '^react-native$': 'react-native-web', ...preset.moduleNameMapper },
}
