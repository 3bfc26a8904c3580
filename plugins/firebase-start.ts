import { CodeGenerator, type ConfigPlugin, withAppDelegate } from 'expo/config-plugins'

/**
 * Firebase's own plugin finds the insertion point in Expo 58's file only from version 27 on; until then it just warns.
 * Configuring Firebase twice crashes the app.
 */
const withFirebaseStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (file) => {
    if (file.modResults.contents.includes('FirebaseApp.configure()')) return file
    file.modResults.contents = CodeGenerator.mergeContents({
      tag: 'firebase-start',
      src: file.modResults.contents,
      anchor: /return super\.application\(application, didFinishLaunchingWithOptions/,
      offset: 0,
      newSrc: '    FirebaseApp.configure()',
      comment: '//',
    }).contents
    return file
  })

export default withFirebaseStart
