import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { FormProps } from '@/form/Form';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/HeldValues';
import { FormPage } from '../../screen/FormPage';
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

  return <FormPage {...form} ref={held} />;
}
