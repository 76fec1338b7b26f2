/*
 * Shows a form for a new exam type above the list of those that exist. Two pieces of state work
 * side by side: the form holds the name, and the record holds the service's list. A successful
 * save reloads the list, which is how the new type comes to show in it. The name field doesn't
 * wait for the list, so it is there while the list loads or after it failed.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { rowsOf } from '@/components/blocks/pages'
import { Retry } from '@/components/blocks/Retry'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useRecord } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { type Reply, Services } from '@/services'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Choice } from '@/store/records'
import { CardsPage } from '../CardsPage'

export function AddTestType({ navigation }: StaffScreen<'AddTestType'>) {
  // The reply is kept whole and unpacked with rowsOf only where it is drawn. Its reload serves
  // both the form, after a save, and the Retry button.
  const types = useRecord(() => Services.examTypeDropdownAdmin<Choice[]>({}), { when: 'answer' })
  // The test returns true for a value to refuse, so an empty name gives the message and isn't
  // saved.
  const { values, set, submit, busy } = useForm({
    start: { name: '' },
    tests: [['Can not leave empty', ({ name }) => !name]],
    // The form's values are the request as they stand: a field added to start would be sent too.
    save: type => Services.examTypeStoreAdmin(type),
    ok: types.reload,
  })
  return (
    <CardsPage
      header={<Header isBack title={strings.add_test_type} onBack={navigation.goBack} />}
      button={<SubmitButton title={strings.add} isLoading={busy} onPr={submit} />}
    >
      <Card gap={Space.large}>
        <TextField
          label={strings.test_type}
          placeholder={strings.enter_test_type}
          value={values.name}
          onChangeText={name => set({ name })}
        />
        <View style={styles.panel}>
          <Text kind="heading" style={styles.line}>
            {'Existing types : '}
          </Text>
          {types.reply && <TestTypesList types={rowsOf(types.reply as Reply<Choice[]>)} />}
          {types.state === 'loading' && <BottomLoader />}
          {types.state === 'failed' && <Retry reason={types.failure} onPress={types.reload} />}
        </View>
      </Card>
    </CardsPage>
  )
}

/**
 * Gives bare rows without a wrapper, so they lie directly in the panel. The line above each row
 * also parts the first one from the heading. The ids serve as keys and must differ.
 */
const TestTypesList = ({ types }: { types: Choice[] }) =>
  types.map(({ id, name }) => (
    <Text key={id} kind="body" style={[styles.line, styles.divided]}>
      {name}
    </Text>
  ))

const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: Space.large,
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  line: { paddingVertical: Space.medium },
  divided: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
})
