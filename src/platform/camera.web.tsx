import { TextInput } from '@/components/Text'

export function Scanner({ onCode }: { onCode: (text: string) => void }) {
  return <TextInput placeholder="Type the code" onSubmitEditing={event => onCode(event.nativeEvent.text)} />
}
