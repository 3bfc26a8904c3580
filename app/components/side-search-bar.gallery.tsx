import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { SideSearchBar } from './side-search-bar'

export default () => {
  const [said, setSaid] = useState('')
  return (
    <Sample name={`Searched: ${said || 'nothing'}`} style={{ padding: 16, backgroundColor: palette.tolvaBlue }}>
      <SideSearchBar onSearch={setSaid} placeholder="Search" />
    </Sample>
  )
}
