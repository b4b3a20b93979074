import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FieldNote } from '../FieldNote';
import type { FieldRowProps } from '../FieldRow';
import type { AnyWidgetProps } from '../fields';

interface FormOwnProps extends AnyWidgetProps, Pick<FieldRowProps, 'viewRef' | 'error'> {
  /** Draws the value and reports changes of it, as every widget does: a component of `WidgetProps`. */
  content(props: AnyWidgetProps): ReactNode;
}

/** A field with a widget of its own: in a row with mark and message when it has a title, else by itself. */
export function FormOwn({ content: Content, viewRef, error, ...widget }: FormOwnProps) {
  if (widget.title) return <Content {...widget} />;
  return (
    <View ref={viewRef} collapsable={false}>
      <Content {...widget} />
      {!!error && <FieldNote text={error} />}
    </View>
  );
}
