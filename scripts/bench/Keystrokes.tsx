import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { Form } from '@/form/Form';
import type { Fields } from '@/form/fieldTypes';

const names = Array.from({ length: 60 }, (_, index) => `项目 ${index + 1}`);
const fields: Fields = Object.fromEntries(names.map(title => [title, { title }]));

function BareField({ title }: { title: string }) {
  const [text, setText] = useState('');
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <TextInput style={styles.input} value={text} onChangeText={setText} placeholder={`填写${title}`} />
    </View>
  );
}

/** With #own the app's form with sixty fields, otherwise sixty simple inputs to compare it with. */
export const Keystrokes = () => (
  <ScrollView>
    {window.location.hash === '#own' ? (
      <Form fields={fields} />
    ) : (
      names.map(title => <BareField key={title} title={title} />)
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { height: 52, flexDirection: 'row', alignItems: 'center' },
  title: { width: 120 },
  input: { flex: 1 },
});
