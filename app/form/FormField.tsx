import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectTab, ScrollToView } from '@/VyComponent/base/ScrollToView';
import type { VyTextStyle } from '@/VyComponent/base/styleTransform';
import { px2dp } from '@/VyComponent/base/metrics';
import { AddPendingFiles } from './attachments/useUploads';
import { FieldError } from './FieldError';
import { FieldRow, type FieldRowProps } from './FieldRow';
import type { AnyField, FormContext } from './fields';
import { placementOf, typeOf } from './fieldTypes';
import type { FormStore } from './FormStore';
import { isUnframed, type RowEdges } from './rowEdges';

interface FormFieldProps extends RowEdges {
  name: string;
  config: AnyField;
  store: FormStore;
  context: FormContext;
  formTitleStyle?: VyTextStyle;
  header?: ReactNode;
}

/** One field of a form. It re-renders when its declaration or error changes; a new value re-renders only the widget. */
export const FormField = observer(function FormField({
  name,
  config,
  store,
  context,
  ...frame
}: FormFieldProps) {
  const view = useRef<View>(null);
  const selectTab = useContext(SelectTab);
  const scrollToView = useContext(ScrollToView);
  const failure = store.failures.get(name);
  const lookUp = store.lookUps.get(name);
  // `MarkedPart` shows errors that are about a part of the value, and scrolls to them.
  const reason = lookUp?.failure ?? (failure?.part === undefined ? failure : undefined);
  const isShown = !config.hidden && !config.hiddenItem;
  useEffect(() => {
    if (!failure || !isShown) return;
    selectTab();
    if (view.current && failure.part === undefined) scrollToView(view.current);
  }, [failure, isShown, selectTab, scrollToView]);

  useEffect(
    () => store.registerView(name, () => view.current && scrollToView(view.current, { atTop: true })),
    [store, name, scrollToView],
  );

  // Files that are still waiting to be uploaded would be lost if the widget unmounted.
  const isKept = !config.hidden && !!config.hiddenItem && store.pendingFilesMessage(name) !== undefined;
  if (!isShown && !isKept) return null;
  const row: FieldRowProps = {
    ...config,
    ...frame,
    rowStyle: !isShown && styles.folded,
    viewRef: view,
    busy: !!lookUp?.request,
    error: reason && (
      <FieldError
        message={reason.message}
        apart={isUnframed(config)}
        onRetry={lookUp?.failure?.isFinal === false ? () => store.startLookUp(name) : undefined}
      />
    ),
    onDelete: () => context.onDelete(name),
  };
  const placement = placementOf(config);
  if (placement === 'row') return <Widget {...{ name, config, store, context, row }} />;

  const widget = <Widget {...{ name, config, store, context }} />;
  if (placement === 'inline') return <FieldRow {...row} right={widget} />;
  return (
    <FieldRow {...row}>
      <View style={styles.panel}>{widget}</View>
    </FieldRow>
  );
});

interface WidgetOfFieldProps extends Pick<FormFieldProps, 'name' | 'config' | 'store' | 'context'> {
  /** The props of `FieldRow`, for widgets that lay out their whole row. */
  row?: FieldRowProps;
}

const Widget = observer(function Widget({ name, config, store, context, row }: WidgetOfFieldProps) {
  const { Widget: FieldWidget, extraProps } = typeOf(config);
  const addPendingFiles = useCallback(
    (files: object, state: string) => store.addPendingFiles(name, files, state),
    [store, name],
  );
  return (
    <AddPendingFiles value={addPendingFiles}>
      <FieldWidget
        {...config}
        {...row}
        {...extraProps?.(context, name, config)}
        field={name}
        value={store.shown.get(name)}
        onChange={(value, extra) => context.onChange(name, value, extra)}
      />
    </AddPendingFiles>
  );
});

const styles = StyleSheet.create({
  folded: { display: 'none' },
  panel: { paddingLeft: px2dp(10), paddingRight: px2dp(15), paddingBottom: px2dp(8) },
});
