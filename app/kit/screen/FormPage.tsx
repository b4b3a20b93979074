import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Fields } from '@/form/fieldTypes';
import { Form, type FormProps } from '@/form/Form';
import { px2dp } from '@/VyComponent/base/metrics';
import { useDoubleTapGuard } from '@/VyComponent/base/doubleTapGuard';
import { VyScroll } from '@/VyComponent/base/VyScroll';

interface FormPageProps<Declared extends Fields> extends FormProps<Declared> {
  /** Shown under the form. */
  children?: ReactNode;
}

/**
 * A form that fills a page, and scrolls. If it appears long after its screen, an accidental second tap must not press
 * the save button that comes with it.
 */
export function FormPage<Declared extends Fields>({ children, ...form }: FormPageProps<Declared>) {
  useDoubleTapGuard();
  return (
    <VyScroll style={styles.page} contentContainerStyle={styles.content}>
      <Form {...form} />
      {children}
    </VyScroll>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { padding: px2dp(8) } });
