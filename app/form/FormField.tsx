import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShowPage, ShowView } from '@/VyComponent/base/ScrollToView';
import type { VyTextStyle } from '@/VyComponent/base/styleTransform';
import { px2dp } from '@/VyComponent/base/metrics';
import { ExpectFiles } from './attachments/useUploads';
import { FieldError } from './FieldError';
import { FieldRow, type FieldRowProps } from './FieldRow';
import type { AnyField, FormAround } from './fields';
import { placementOf, typeOf } from './fieldTypes';
import type { HeldValues } from './FormStore';
import { isApart, type RowEdges } from './rowEdges';

interface FormFieldProps extends RowEdges {
  name: string;
  config: AnyField;
  held: HeldValues;
  around: FormAround;
  formTitleStyle?: VyTextStyle;
  header?: ReactNode;
}

/** One field of a form. It draws again when its own declaration or message changes; its widget, when its value does. */
export const FormField = observer(function FormField({
  name,
  config,
  held,
  around,
  ...frame
}: FormFieldProps) {
  const view = useRef<View>(null);
  const showPage = useContext(ShowPage);
  const showView = useContext(ShowView);
  const failure = held.failures.get(name);
  const lookUp = held.lookUps.get(name);
  // `MarkedPart` tells what is about a part of the value, and brings it into view.
  const reason = lookUp?.failure ?? (failure?.part === undefined ? failure : undefined);
  const isShown = !config.hidden && !config.hiddenItem;
  useEffect(() => {
    if (!failure || !isShown) return;
    showPage();
    if (view.current && failure.part === undefined) showView(view.current);
  }, [failure, isShown, showPage, showView]);

  useEffect(
    () => held.drawn(name, () => view.current && showView(view.current, { atTop: true })),
    [held, name, showView],
  );

  // Files that wait there would be lost with the widget.
  const isKept = !config.hidden && !!config.hiddenItem && held.missing(name) !== undefined;
  if (!isShown && !isKept) return null;
  const row: FieldRowProps = {
    ...config,
    ...frame,
    rowStyle: !isShown && styles.folded,
    viewRef: view,
    busy: !!lookUp?.underWay,
    error: reason && (
      <FieldError
        message={reason.message}
        apart={isApart(config)}
        onRetry={lookUp?.failure?.isFinal === false ? () => held.ask(name) : undefined}
      />
    ),
    onDelete: () => around.onDelete(name),
  };
  const placement = placementOf(config);
  if (placement === 'row') return <Widget {...{ name, config, held, around, row }} />;

  const widget = <Widget {...{ name, config, held, around }} />;
  if (placement === 'inline') return <FieldRow {...row} right={widget} />;
  return (
    <FieldRow {...row}>
      <View style={styles.panel}>{widget}</View>
    </FieldRow>
  );
});

interface WidgetOfFieldProps extends Pick<FormFieldProps, 'name' | 'config' | 'held' | 'around'> {
  /** For widgets that lay out their whole row. */
  row?: FieldRowProps;
}

const Widget = observer(function Widget({ name, config, held, around, row }: WidgetOfFieldProps) {
  const { Widget: Drawn, wire } = typeOf(config);
  const expectFiles = useCallback(
    (files: object, state: string) => held.expect(name, files, state),
    [held, name],
  );
  return (
    <ExpectFiles value={expectFiles}>
      <Drawn
        {...config}
        {...row}
        {...wire?.(around, name, config)}
        field={name}
        value={held.shown.get(name)}
        onChange={(value, extra) => around.onChange(name, value, extra)}
      />
    </ExpectFiles>
  );
});

const styles = StyleSheet.create({
  folded: { display: 'none' },
  panel: { paddingLeft: px2dp(10), paddingRight: px2dp(15), paddingBottom: px2dp(8) },
});
