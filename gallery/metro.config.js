const { dirname } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const app = require('../metro.config')

const config = getDefaultConfig(__dirname)
config.watchFolders = [dirname(__dirname)]
config.transformer.getTransformOptions = app.transformer.getTransformOptions
config.resolver.assetExts = app.resolver.assetExts

module.exports = config
