import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Fields, ShownIn, ValuesOf } from '@/form/fieldTypes';
import type { FormProps } from '@/form/Form';
import type { FormHandle } from '@/form/HeldValues';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';
import { FormPage } from './FormPage';
import { LoadState } from './LoadState';
import { runTask } from './runTask';
import { SaveBar } from './SaveBar';
import { useEditedRecord } from './useEditedRecord';

interface FormScreenProps<Declared extends Fields, Rec extends object, Reply> extends Omit<
  FormProps<Declared>,
  'ref'
> {
  title: string;
  form?: FormProps<Declared>['ref'];
  /** The record that is edited. It goes out with every save; a new record has none. */
  id?: string | number;
  /** The name that the server knows the id by. */
  idKey?: string;
  /** Brings the record that is edited. Before it is there, nothing can be saved. */
  load?: () => Promise<Rec>;
  /** What the form takes over of the record; all of it unless told otherwise. */
  fill?: (record: Rec) => ShownIn<Declared>;
  /** What is sent. An error thrown here is shown to the user, and nothing is sent. */
  request?: (values: ValuesOf<Declared>) => object;
  /** Asked when everything is in order: false leaves the form as it is, unsaved. */
  confirm?: (request: object) => Promise<boolean>;
  save: (request: object) => Promise<Reply>;
  /** What follows a save. */
  onSaved: (reply: Reply, request: object) => void;
  saveTitle?: string;
  /** The permission that saving takes. */
  saveCode?: string;
  titleBar?: VyTitleBarProps;
  /** Under the form. */
  children?: ReactNode;
}

/** One record to fill in, new or loaded, and the button that saves it. */
export function FormScreen<Declared extends Fields, Rec extends object, Reply>({
  title,
  form: formRef,
  id,
  idKey = 'id',
  load,
  fill = record => record as ShownIn<Declared>,
  request = values => values,
  confirm,
  save,
  onSaved,
  saveTitle,
  saveCode,
  titleBar,
  children,
  ...form
}: FormScreenProps<Declared, Rec, Reply>) {
  const held = useRef<FormHandle<Declared>>(null!);
  useImperativeHandle(formRef as Ref<FormHandle<Declared>>, () => held.current, []);

  const edited = useEditedRecord(load, record => held.current.setData(fill(record)));

  const submit = () =>
    runTask(async () => {
      await held.current.validateFields();
      const sent = { ...request(held.current.getData()), ...(id !== undefined && { [idKey]: id }) };
      if (!confirm || (await confirm(sent))) onSaved(await save(sent), sent);
    });

  return (
    <View style={styles.screen}>
      <VyTitleBar title={title} {...titleBar} />
      <View style={styles.screen}>
        <FormPage {...form} ref={held}>
          {children}
        </FormPage>
        {!edited.canSave && <LoadState request={edited} style={StyleSheet.absoluteFill} />}
      </View>
      <SaveBar title={saveTitle} code={saveCode} edited={edited} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
