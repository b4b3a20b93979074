import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { Observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FormValues } from '@/form/fields';
import { type Fields, toFieldMap, type ShownIn, type ValuesOf } from '@/form/fieldTypes';
import type { FormProps } from '@/form/Form';
import { type FormHandle, FormStore } from '@/form/FormStore';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';
import { BottomActionBar } from './BottomActionBar';
import { FormPage } from './FormPage';
import { FormPages, type PageOfForm } from './FormPages';
import { LoadState } from './LoadState';
import { useParamsKey } from './useParamsKey';
import { type Save, type Saving, useSaving } from './useSaving';
import { useStoredRecord } from './useStoredRecord';

/** The fields of a form. A function also gets the loaded record. */
type FieldsBy<Declared extends Fields, Rec> =
  | Declared
  | readonly Fields[]
  | { rows(values: FormValues, record: Partial<Rec>): Declared | readonly Fields[] }['rows'];

/** The pages of a form. Their fields may depend on the loaded record, too. */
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
 * The values that all pages submit together: `PagesValues<typeof customerPages, { invoice?: string }>`. `Chosen` sets
 * the types of fields whose options come from the server. It can't add fields.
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
  extends Omit<FormProps<Declared>, 'ref' | 'store' | 'fields'>, Saving<Declared, Reply, Sent> {
  /** A function gets the loaded record; there is no title until it has loaded. */
  title: string | ((record: Rec) => string);
  titleBar?: VyTitleBarProps;
  form?: Ref<FormHandle<Declared>> | Ref<FormHandle>;
  /** The id of the record that is edited. Every save sends it. A new record has none. */
  id?: string | number;
  /** The field in which the server expects the id. */
  idKey?: string;
  /**
   * For a form that only decides about a record, such as an approval. It sends back no other fields, so it can't
   * overwrite anybody's changes, and doesn't check for them.
   */
  isDecision?: boolean;
  /** Loads the record that fills the form. The form appears once that is there. */
  load?: () => Promise<Rec>;
  /** Turns the loaded record into the form's values. By default, it is used as it is. */
  fill?: (record: Rec) => ShownIn<Declared>;
  fields?: FieldsBy<Declared, Rec>;
  /** Instead of `fields`: several pages under tabs, saved together. A function gets the loaded record. */
  pages?: PagesOfForm<Rec> | ((record: Rec) => PagesOfForm<Rec>);
  /** The title of the page that is shown first, if that isn't the first one. */
  initialTab?: string;
  /** Shown between the title and the form. */
  header?: ReactNode | ((record?: Rec) => ReactNode);
  /** Shown under the form. */
  children?: ReactNode;
  saveTitle?: string | ((values: ValuesOf<Declared>) => string);
  /** The save button is disabled until this holds. */
  canSave?(values: ValuesOf<Declared>): unknown;
  /** Replaces the save button. */
  footer?: (save: Save<Declared, Reply, Sent>, values: ValuesOf<Declared>) => ReactNode;
}

/** A form for one record, new or stored, with the button that saves it. */
export const FormScreen = <
  Declared extends Fields,
  Rec extends object,
  Reply,
  Sent extends object = FormValues,
  Filled extends Partial<Sent> = Partial<Sent>,
>(
  props: Omit<FormScreenProps<Declared, Rec, Reply, Sent>, 'request'> & Requesting<Declared, Sent, Filled>,
) => <OpenForm<Declared, Rec, Reply, Sent> key={useParamsKey()} {...props} />;

/** Turns the form's values into the request. The compiler checks that the endpoint knows all its fields. */
export interface Requesting<Declared extends Fields, Sent extends object, Filled extends Partial<Sent>> {
  request?(values: ValuesOf<Declared>): Filled & Known<Filled, Sent>;
}

/**
 * Refuses fields that the endpoint doesn't know. The others have to be listed as well: otherwise TypeScript would
 * accept a request that has none of them.
 */
type Known<Filled, Sent> = string extends keyof Filled | keyof Sent
  ? unknown
  : [keyof Sent] extends [never]
    ? unknown
    : { [Field in keyof Filled]: Field extends keyof Sent ? unknown : never };

function OpenForm<Declared extends Fields, Rec extends object, Reply, Sent extends object = FormValues>({
  title,
  titleBar,
  form: formRef,
  id,
  idKey = 'id',
  isDecision = false,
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
  hasTakenEffect,
  onSaved,
  onFailed,
  ...form
}: FormScreenProps<Declared, Rec, Reply, Sent>) {
  const [store] = useState(() => new FormStore<Declared>());
  useImperativeHandle(formRef as Ref<FormHandle<Declared>>, () => store, [store]);

  const navigation = useNavigation();
  const route = useRoute();
  const { loaded, stored } = useStoredRecord(store as FormStore, {
    load,
    fill,
    // Replaces the form wherever it is in the stack, as another screen may cover it by now.
    reopen: () =>
      navigation.dispatch({
        ...StackActions.replace(route.name, route.params),
        target: navigation.getState()?.key,
      }),
    pageTitleOf: (field): string | undefined =>
      shownPages?.find(({ fields: rows = {} }) =>
        toFieldMap(typeof rows === 'function' ? rows(store.getData()) : rows).has(field),
      )?.title,
  });
  const record = loaded.data;
  const withRecord = <Own extends Fields>(declared: FieldsBy<Own, Rec>): FormProps<Own>['fields'] =>
    typeof declared === 'function' ? values => declared(values, record ?? {}) : declared;
  const shownPages = (typeof pages === 'function' ? record && pages(record) : pages)?.map(page => ({
    ...page,
    fields: page.fields && withRecord(page.fields),
  }));

  const { submit, isPreparing } = useSaving(
    store,
    { check, request, confirm, save, hasTakenEffect, onSaved, onFailed },
    id === undefined ? undefined : { [idKey]: id },
    isDecision ? undefined : stored,
  );
  const renderFooter = () => {
    const values = store.submitted as ValuesOf<Declared>;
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
          {shownPages ? (
            <FormPages {...(form as object)} store={store} pages={shownPages} initialTab={initialTab} />
          ) : (
            <FormPage {...form} store={store} fields={withRecord(fields)}>
              {children}
            </FormPage>
          )}
          <Observer>{renderFooter}</Observer>
          {/* Blocks touches. Phones leave out a view that draws nothing, unless `collapsable` is false. */}
          {isPreparing && <View collapsable={false} style={StyleSheet.absoluteFill} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  page: { flex: 1 },
});
