import { StyleSheet, View } from 'react-native'
import { useForm } from '@/core/form/useForm'
import { ButtonBLK } from '../buttons/ButtonBLK'
import { WhiteButton } from '../buttons/WhiteButton'
import { Input } from '../fields/Input'
import { Example, Examples } from './Example'

const record = { name: 'Sales', ext: '70' }

/** Saves nothing: what was typed becomes what was loaded. */
function Form({ isNew = false }) {
  const form = useForm({
    isNew,
    initial: isNew ? { name: '', ext: '' } : record,
    rules: {
      name: name => !name && 'Add a name',
      ext: ext => !/^\d{3}$/.test(ext) && 'An internal number has three digits',
    },
  })
  const id = isNew ? 'form-new' : 'form'
  return (
    <View style={styles.form}>
      <Input {...form.field('name')} placeholder="Name" testID={`${id}-name`} />
      <Input {...form.field('ext')} placeholder="Internal number" keyboardType="number-pad" testID={`${id}-ext`} />
      <WhiteButton text="Refuse the number" onPress={() => form.refuse({ ext: 'This number is taken' })} />
      <ButtonBLK
        isDefault
        title="Save"
        testID={`${id}-save`}
        disabled={!form.isChanged || form.hasErrors}
        onPress={() => form.handleLoad(form.values)}
      />
    </View>
  )
}

export default function FormGroup() {
  return (
    <Examples>
      <Example title="A new record: an error shows once its field was left">
        <Form isNew />
      </Example>
      <Example title="An existing one: what is wrong shows at once">
        <Form />
      </Example>
    </Examples>
  )
}

const styles = StyleSheet.create({ form: { gap: 14 } })
