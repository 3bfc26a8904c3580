import { useStores } from 'app/models/root-store/root-store-context'
import { InNavigator } from 'gallery/in-navigator'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useEffect } from 'react'
import { Video } from './video'

const poster = { thumbnailImageUrl: PICTURE, width: 600, height: 400 }

export default function VideoGallery() {
  const { contentStore } = useStores()
  useEffect(() => contentStore.setPlayingMediaId('', 'broken'), [contentStore])
  return (
    <>
      <Sample name="Before it plays" height={250}>
        <InNavigator>
          <Video id="waiting" {...poster} />
        </InNavigator>
      </Sample>
      <Sample name="Fills a fixed frame" height={130}>
        <InNavigator>
          <Video id="cropped" {...poster} containerWidth={320} containerHeight={120} resizeMode="cover" />
        </InNavigator>
      </Sample>
      <Sample name="Can't be loaded" height={250}>
        <InNavigator>
          <Video id="broken" {...poster} videoUrl="data:video/mp4," />
        </InNavigator>
      </Sample>
    </>
  )
}
