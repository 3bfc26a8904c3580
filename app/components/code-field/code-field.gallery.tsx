import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { CodeField } from './code-field'

const Code = ({ start, ...props }: { start: string; keyboardType?: 'default' }) => {
  const [code, setCode] = useState(start)
  return <CodeField {...props} value={code} setValue={setCode} cellCount={6} accessibilityLabel="Code" />
}

export default () => (
  <Sample name="Empty; begun; full; letters" style={{ gap: 24 }}>
    <Code start="" />
    <Code start="123" />
    <Code start="123456" />
    <Code start="TOLVA" keyboardType="default" />
  </Sample>
)
