import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Form, type FormProps } from '@/form/Form';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/HeldValues';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { type PartySection, usePartyForm } from './PartyForm';

interface PartyPageProps<Declared extends Fields> extends Omit<FormProps<Declared>, 'ref'> {
  section: PartySection;
}

/** One page of a party's form. */
export function PartyPage<Declared extends Fields>({ section, ...form }: PartyPageProps<Declared>) {
  const { bind } = usePartyForm();
  const navigation = useNavigation<{ navigate: (tab: string) => void }>();
  const { name } = useRoute();
  const held = useRef<FormHandle<Declared>>(null);

  useEffect(() => {
    const page = held.current as FormHandle | null;
    bind(section, page && { form: page, show: () => navigation.navigate(name) });
    return () => bind(section, null);
  }, [bind, section, navigation, name]);

  return (
    <VyScroll contentContainerStyle={styles.content}>
      <Form {...form} ref={held} />
    </VyScroll>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: px2dp(8), paddingHorizontal: px2dp(8) } });
