import { Paths } from 'expo-file-system'
import { LocalFolder } from './local-file'

/**
 * Copies of what was picked, and what was made of them to be sent. They end with the JavaScript that knew them: it saves
 * none of their addresses, and its requests have ended, too.
 */
for (const name of ['ImagePicker', 'ImageManipulator'])
  try {
    const folder = new LocalFolder(Paths.cache, name)
    if (folder.exists) folder.delete()
  } catch {} // the next start tries again
