import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { FormProps } from '@/form/Form';
import type { Fields } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/HeldValues';
import { px2dp } from '@/VyComponent/base/metrics';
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
  const held = useRef<FormHandle>(null);

  useEffect(() => {
    const form = held.current;
    bind(section, form && { form, show: () => navigation.navigate(name) });
    return () => bind(section, null);
  }, [bind, section, navigation, name]);

  return <FormPage titleStyle={TITLES} {...form} ref={held} />;
}

/** As narrow as the longest title allows: what stands beside them is long. */
const TITLES = { width: px2dp(104), marginRight: px2dp(4) };
