import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { PostHeader } from './post-header'

export default () => (
  <Sample name="Presence unknown, online, away; long name; nothing known">
    <PostHeader username="nightowl" avatar={PICTURE} />
    <PostHeader username="nightowl" avatar={PICTURE} isOnline />
    <PostHeader username="nightowl" isOnline={false} />
    <PostHeader username="the one with the longest name in the whole community" isOnline />
    <PostHeader />
  </Sample>
)
