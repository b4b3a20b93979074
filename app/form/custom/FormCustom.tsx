import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { FieldRowProps } from '../FieldRow';
import type { AnyWidgetProps, FormHost } from '../fields';

interface FormCustomProps extends AnyWidgetProps, Pick<FieldRowProps, 'viewRef' | 'error'> {
  /** Draws the value and reports changes of it, as every widget does: a component of `OwnWidgetProps`. */
  content(props: AnyWidgetProps & { form?: FormHost }): ReactNode;
  form?: FormHost;
  /** Stands to the right of the title in place of under it. */
  beside?: boolean;
}

/** A field with a widget of its own: in a row with mark and message when it has a title, else by itself. */
export function FormCustom({ content: Content, form, viewRef, error, ...widget }: FormCustomProps) {
  const content = <Content {...widget} form={form} />;
  if (widget.title) return content;
  return (
    <View ref={viewRef} collapsable={false}>
      {content}
      {error}
    </View>
  );
}
