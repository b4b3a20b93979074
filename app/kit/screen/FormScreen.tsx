import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { Observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FormValues } from '@/form/fields';
import { type Fields, rowsOf, type ShownIn, type ValuesOf } from '@/form/fieldTypes';
import type { FormProps } from '@/form/Form';
import { type FormHandle, HeldValues } from '@/form/FormStore';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';
import { BottomActionBar } from './BottomActionBar';
import { FormPage } from './FormPage';
import { FormPages, type PageOfForm } from './FormPages';
import { LoadState } from './LoadState';
import { useOpening } from './useParamsKey';
import { type Save, type Saving, useSaving } from './useSaving';
import { useStoredRecord } from './useStoredRecord';

/** As a form takes them; rows may follow what was loaded, too. */
type FieldsBy<Declared extends Fields, Rec> =
  | Declared
  | readonly Fields[]
  | { rows(values: FormValues, record: Partial<Rec>): Declared | readonly Fields[] }['rows'];

/** Several pages, whose fields may follow the loaded record as well. */
export type PagesOfForm<Rec extends object> = readonly PageOfForm<FieldsBy<Fields, Rec>>[];

type RowsOf<Page> = Page extends { fields?: infer Declared }
  ? Declared extends (...args: never[]) => infer Rows
    ? Rows
    : Declared
  : never;

type AllOf<Declared> = (Declared extends unknown ? (each: Declared) => void : never) extends (
  all: infer All extends Fields,
) => void
  ? All
  : never;

type Submitted<Pages extends (...args: never[]) => readonly object[]> = ValuesOf<
  AllOf<RowsOf<ReturnType<Pages>[number]>>
>;

/**
 * What the pages submit together: `PagesValues<typeof customerPages, { invoice?: string }>`. `Chosen` gives types to
 * choices from lists that only the server knows. It adds no names: those are the fields' own.
 */
export type PagesValues<Pages extends (...args: never[]) => readonly object[], Chosen = unknown> = {
  [Field in keyof Submitted<Pages>]: Field extends keyof Chosen ? Chosen[Field] : Submitted<Pages>[Field];
};

export interface FormScreenProps<
  Declared extends Fields,
  Rec extends object,
  Reply,
  Sent extends object = FormValues,
>
  extends Omit<FormProps<Declared>, 'ref' | 'held' | 'fields'>, Saving<Declared, Reply, Sent> {
  /** Where it follows the loaded record, it shows when that is there. */
  title: string | ((record: Rec) => string);
  titleBar?: VyTitleBarProps;
  form?: Ref<FormHandle<Declared>> | Ref<FormHandle>;
  /** The record that is edited. It goes out with every save; a new record has none. */
  id?: string | number;
  /** The name that the server knows the id by. */
  idKey?: string;
  /** The form only decides about the record. Nothing else of it goes back, so nobody's changes can get lost. */
  decides?: boolean;
  /** Brings what the form begins with. It shows when that is there. */
  load?: () => Promise<Rec>;
  /** What the form takes over of it; all of it unless told otherwise. */
  fill?: (record: Rec) => ShownIn<Declared>;
  fields?: FieldsBy<Declared, Rec>;
  /** In place of `fields`: several pages under tabs, saved as one. Which ones may follow the loaded record. */
  pages?: PagesOfForm<Rec> | ((record: Rec) => PagesOfForm<Rec>);
  /** The title of the page that is shown first, if that isn't the first one. */
  initialTab?: string;
  /** Between the title and the form. */
  header?: ReactNode | ((record?: Rec) => ReactNode);
  /** Under the form. */
  children?: ReactNode;
  saveTitle?: string | ((values: ValuesOf<Declared>) => string);
  /** Saving is not offered before. */
  canSave?(values: ValuesOf<Declared>): unknown;
  /** In place of the button that saves. */
  footer?: (save: Save<Declared, Reply, Sent>, values: ValuesOf<Declared>) => ReactNode;
}

/** One record to fill in, new or loaded, and the button that saves it. */
export const FormScreen = <
  Declared extends Fields,
  Rec extends object,
  Reply,
  Sent extends object = FormValues,
  Filled extends Partial<Sent> = Partial<Sent>,
>(
  props: Omit<FormScreenProps<Declared, Rec, Reply, Sent>, 'request'> & Requesting<Declared, Sent, Filled>,
) => <Opened<Declared, Rec, Reply, Sent> key={useOpening()} {...props} />;

/** What becomes of a form's values, checked against what its endpoint takes. */
export interface Requesting<Declared extends Fields, Sent extends object, Filled extends Partial<Sent>> {
  request?(values: ValuesOf<Declared>): Filled & Known<Filled, Sent>;
}

/** Has no field that the endpoint doesn't take. It names the others as well, or a request with none of them would do. */
type Known<Filled, Sent> = string extends keyof Filled | keyof Sent
  ? unknown
  : [keyof Sent] extends [never]
    ? unknown
    : { [Field in keyof Filled]: Field extends keyof Sent ? unknown : never };

function Opened<Declared extends Fields, Rec extends object, Reply, Sent extends object = FormValues>({
  title,
  titleBar,
  form: formRef,
  id,
  idKey = 'id',
  decides = false,
  load,
  fill = record => record as ShownIn<Declared>,
  fields = {} as Declared,
  pages,
  initialTab,
  header,
  children,
  saveTitle = '保存',
  canSave,
  footer,
  check,
  request,
  confirm,
  save,
  isDone,
  onSaved,
  onFailed,
  ...form
}: FormScreenProps<Declared, Rec, Reply, Sent>) {
  const [held] = useState(() => new HeldValues<Declared>());
  useImperativeHandle(formRef as Ref<FormHandle<Declared>>, () => held, [held]);

  const navigation = useNavigation();
  const route = useRoute();
  const { loaded, stored } = useStoredRecord(held as HeldValues, {
    load,
    fill,
    // In its own place: another screen may lie over it by now.
    reopen: () =>
      navigation.dispatch({
        ...StackActions.replace(route.name, route.params),
        target: navigation.getState()?.key,
      }),
    pageOf: (field): string | undefined =>
      drawnPages?.find(({ fields: rows = {} }) =>
        rowsOf(typeof rows === 'function' ? rows(held.getData()) : rows).has(field),
      )?.title,
  });
  const record = loaded.data;
  const by = <Own extends Fields>(declared: FieldsBy<Own, Rec>): FormProps<Own>['fields'] =>
    typeof declared === 'function' ? values => declared(values, record ?? {}) : declared;
  const drawnPages = (typeof pages === 'function' ? record && pages(record) : pages)?.map(page => ({
    ...page,
    fields: page.fields && by(page.fields),
  }));

  const { submit, isReading } = useSaving(
    held,
    { check, request, confirm, save, isDone, onSaved, onFailed },
    id === undefined ? undefined : { [idKey]: id },
    decides ? undefined : stored,
  );
  const foot = () => {
    const values = held.submitted as ValuesOf<Declared>;
    if (footer) return footer(submit, values);
    return (
      <BottomActionBar
        title={typeof saveTitle === 'function' ? saveTitle(values) : saveTitle}
        disabled={canSave && !canSave(values)}
        onPress={() => submit()}
      />
    );
  };

  return (
    <View style={styles.screen}>
      <VyTitleBar title={typeof title === 'string' ? title : record && title(record)} {...titleBar} />
      {load && !record ? (
        <LoadState request={loaded} />
      ) : (
        <View style={styles.page}>
          {typeof header === 'function' ? header(record) : header}
          {drawnPages ? (
            <FormPages {...(form as object)} held={held} pages={drawnPages} initialTab={initialTab} />
          ) : (
            <FormPage {...form} held={held} fields={by(fields)}>
              {children}
            </FormPage>
          )}
          <Observer>{foot}</Observer>
          {/* Keeps touches off. Phones leave out a view that shows nothing, unless it is kept from collapsing. */}
          {isReading && <View collapsable={false} style={StyleSheet.absoluteFill} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  page: { flex: 1 },
});
