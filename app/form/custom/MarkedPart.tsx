import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { ScrollToView } from '@/VyComponent/base/ScrollToView';
import { color } from '@/VyComponent/base/theme';
import { FieldError } from '../FieldError';
import type { CustomWidgetProps } from '../fields';

interface MarkedPartProps extends Pick<CustomWidgetProps<unknown>, 'form' | 'field'> {
  /** The part of the field's value that is shown here. */
  part: unknown;
  children: ReactNode;
}

/** A card that shows one part of a custom field's value, and the error if a validator throws a `PartError` about it. */
export const MarkedPart = observer(function MarkedPart({
  form,
  field = '',
  part,
  children,
}: MarkedPartProps) {
  const view = useRef<View>(null);
  const scrollToView = useContext(ScrollToView);
  const failure = form.failures.get(field);
  const own = failure?.part === part ? failure : undefined;
  useEffect(() => {
    if (own && view.current) scrollToView(view.current);
  }, [own, scrollToView]);
  return (
    <View ref={view} collapsable={false} style={own && styles.marked}>
      {children}
      {own && (
        <View style={styles.message}>
          <FieldError message={own.message} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  marked: {
    borderRadius: px2dp(8),
    borderWidth: 1,
    borderColor: color.message_error,
    backgroundColor: color.white,
    overflow: 'hidden',
  },
  message: { paddingTop: px2dp(8) },
});
