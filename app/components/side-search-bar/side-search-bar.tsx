import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { TextField } from '../text-field'
import { placeholderColor, styles } from './side-search-bar.styles'

interface SideSearchBarProps {
  /** Gets the whole text after each change. */
  onSearch: (text: string) => void
  placeholder?: string
  style?: StyleProp<ViewStyle>
}

/** A field to search in, for a coloured ground. */
export function SideSearchBar({ onSearch, placeholder, style }: SideSearchBarProps) {
  const [text, setText] = useState('')
  const change = (text: string) => {
    setText(text)
    onSearch(text)
  }
  return (
    <View style={style}>
      <TextField
        preset="round"
        value={text}
        onChangeText={change}
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        selectionColor="white"
        returnKeyType="search"
        leftIcon={text ? undefined : 'discover'}
        leftIconStyle={styles.icon}
        rightIcon={text ? 'xButton' : undefined}
        rightIconStyle={styles.icon}
        rightIconTouchEnd={() => change('')}
        style={styles.field}
        inputStyle={styles.text}
      />
    </View>
  )
}
