import { Paths } from 'expo-file-system'
import { LocalFolder } from './local-file'

/**
 * Deletes the copies of picked files that the previous run left behind, and the versions made for uploads. Nothing
 * needs them any more: their paths are never saved, and requests end with the JavaScript.
 */
for (const name of ['ImagePicker', 'ImageManipulator'])
  try {
    const folder = new LocalFolder(Paths.cache, name)
    if (folder.exists) folder.delete()
  } catch {} // the next start tries again
