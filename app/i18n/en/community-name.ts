export const communityName = {
  title: 'Community Name',
  communityNameInfo: 'Help people discover your community by using the name you are best know by',
  bio: 'Bio',
}
