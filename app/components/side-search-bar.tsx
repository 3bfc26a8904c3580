import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { TextField } from './legacy/text-field'

interface SideSearchBarProps {
  /** Called with the whole text after each change. */
  onSearch: (text: string) => void
  placeholder?: string
  style?: StyleProp<ViewStyle>
}

/** A search field for coloured backgrounds. */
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

const placeholderColor = 'rgba(255, 255, 255, 0.65)'

const styles = StyleSheet.create({
  field: {
    height: moderateScale(42),
    paddingVertical: 0,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.5)',
    backgroundColor: 'transparent',
  },
  text: { height: '100%', fontSize: moderateScale(18), letterSpacing: 0.6, color: 'white' },
  icon: { tintColor: 'white' },
})
