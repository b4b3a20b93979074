import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Fields } from '@/form/fieldTypes';
import { Form, type FormProps } from '@/form/Form';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyScroll } from '@/VyComponent/base/VyScroll';

interface FormPageProps<Declared extends Fields> extends FormProps<Declared> {
  /** Under the form. */
  children?: ReactNode;
}

/** A form that takes up a page, and scrolls. */
export const FormPage = <Declared extends Fields>({ children, ...form }: FormPageProps<Declared>) => (
  <VyScroll style={styles.page} contentContainerStyle={styles.content}>
    <Form {...form} />
    {children}
  </VyScroll>
);

const styles = StyleSheet.create({ page: { flex: 1 }, content: { padding: px2dp(8) } });
