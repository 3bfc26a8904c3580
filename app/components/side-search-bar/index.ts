export { SideSearchBar } from './side-search-bar'
