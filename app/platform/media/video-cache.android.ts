import { setVideoCacheSizeAsync } from 'expo-video'

/** Room for the largest clip that can be sent, instead of a gigabyte. Can't be changed once there is a player. */
setVideoCacheSizeAsync(256 * 1024 * 1024).catch(() => {})
