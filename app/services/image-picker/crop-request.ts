import type { PicturePart } from 'app/platform/crop-picture'
import type { PickedMedia } from 'app/platform/image-picker'
import { observable, runInAction } from 'mobx'

export interface Crop {
  width: number
  height: number
  isRound: boolean
}

export interface CropRequest extends Crop {
  picture: PickedMedia
  /** Without a part the user has cancelled. */
  onChosen: (part?: PicturePart) => void
}

/** The picture that is being cropped now, for the cropper that lies over the app. */
export const cropRequest = observable.box<CropRequest | undefined>(undefined, { deep: false })

/** Asks the user which part of a picture to keep. Rejects when they cancel. */
export const choosePart = (picture: PickedMedia, crop: Crop) =>
  new Promise<PicturePart>((resolve, reject) => {
    const onChosen = (part?: PicturePart) => {
      runInAction(() => cropRequest.set(undefined))
      if (part) resolve(part)
      else reject(new Error('Cropping was cancelled.'))
    }
    runInAction(() => cropRequest.set({ picture, ...crop, onChosen }))
  })
