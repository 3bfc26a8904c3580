import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { SearchBar } from './search-bar'

export default () => {
  const [said, setSaid] = useState('nothing')
  return (
    <>
      <Sample name={`Searched: ${said || 'nothing again'}`}>
        <SearchBar onChangeText={setSaid} onSubmit={() => setSaid('on the way')} />
      </Sample>
      <Sample name="Without Cancel; without icon and words">
        <SearchBar showCancel={false} placeholder="Find friends" />
        <SearchBar leftIcon="" placeholder="" />
      </Sample>
    </>
  )
}
