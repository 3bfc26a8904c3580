import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

/** 1 for a comment on the object itself, 2 for a reply. */
type Depth = number | null | undefined

const isReply = (depth: Depth) => (depth ?? 1) > 1

export const getIndentForDepth = (depth?: Depth) => moderateScale(((depth ?? 1) - 1) * 40 + 20)

/** Not scaled: avatars scale themselves. */
export const getProfilePictureSize = (depth?: Depth) => (isReply(depth) ? 22 : 26)

/** Text and footer start below the name, beside the avatar. */
const styles = StyleSheet.create({
  text: { marginLeft: moderateScale(34) },
  replyText: { marginLeft: moderateScale(30) },
  footer: { marginLeft: moderateScale(34), marginTop: moderateScale(5) },
  replyFooter: { marginLeft: moderateScale(30), marginTop: moderateScale(5) },
})

export const getCommentTextWrapperStyle = (depth?: Depth) => styles[isReply(depth) ? 'replyText' : 'text']
export const getCommentFooterStyle = (depth?: Depth) => styles[isReply(depth) ? 'replyFooter' : 'footer']
