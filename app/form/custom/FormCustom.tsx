import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { FieldRowProps } from '../FieldRow';
import type { AnyWidgetProps, FormHost } from '../fields';

interface FormCustomProps extends AnyWidgetProps, Pick<FieldRowProps, 'viewRef' | 'error'> {
  /** A component that takes `CustomWidgetProps`. Like every widget, it shows `value` and reports changes. */
  content(props: AnyWidgetProps & { form?: FormHost }): ReactNode;
  form?: FormHost;
  /** Places the widget to the right of the title, not under it. */
  beside?: boolean;
}

/** A field with a custom widget. With a title, it is a normal row of the form, otherwise only the widget. */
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
