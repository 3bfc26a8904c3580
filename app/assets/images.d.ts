declare module '*.png' {
  const picture: import('react-native').ImageURISource
  export default picture
}

declare module '*.gif' {
  const picture: import('react-native').ImageURISource
  export default picture
}
