import { type ComponentType, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { color } from '@/VyComponent/base/theme';
import { SubTab } from '@/VyComponent/base/VyTab';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { messageOf, runTask } from '../../screen/runTask';
import { SaveBar } from '../../screen/SaveBar';
import { useEditedRecord } from '../../screen/useEditedRecord';
import {
  type PartyForm,
  PartyFormContext,
  type PartyFormPage,
  type PartySection,
  type PartyValues,
} from './PartyForm';

/** After the screen has slid in. */
const CHECK_DELAY = 350;

interface PartyFormScreenProps<Rec extends object> {
  title: string;
  nature: string;
  /** In the order of their tabs. */
  pages: readonly { name: string; section: PartySection; component: ComponentType }[];
  /** In the order in which they are checked. */
  checks: readonly PartySection[];
  /** The party that is edited; a new one has none. */
  id?: string;
  /** Looked up anew: by now the register may know it by another name. */
  enterpriseId?: string;
  load: (id: string) => Promise<Rec>;
  /** What the pages take over of the record. */
  fill: (record: Rec) => PartyValues;
  save: (values: PartyValues) => Promise<void>;
}

/** A page that lacks something comes to the front. */
const check = (page?: PartyFormPage) =>
  page?.form.validateFields().catch((error: unknown) => {
    page.show();
    throw error;
  });

/** The form of a customer or a merchant: a page for each side of them, saved as one. */
export function PartyFormScreen<Rec extends object>({
  title,
  nature,
  pages,
  checks,
  id,
  enterpriseId,
  load,
  fill,
  save,
}: PartyFormScreenProps<Rec>) {
  const [shown] = useState(() => new Map<PartySection, PartyFormPage>());
  const isEditing = id !== undefined;

  const edited = useEditedRecord<Rec>(isEditing ? () => load(id) : undefined, loaded => {
    for (const [section, values] of Object.entries(fill(loaded))) {
      shown.get(section as PartySection)?.form.setData(values);
    }
  });
  const { record, refresh } = edited;

  useEffect(() => {
    if (!enterpriseId) return;
    const lookUp = async () => {
      const changed = await api.enterprise.checkUpdate<boolean>({ id: enterpriseId });
      if (!changed) return;
      $toast('企业名称或法人发生更新，已自动更新。');
      await refresh();
    };
    const timer = setTimeout(() => void lookUp().catch(error => $toast(messageOf(error))), CHECK_DELAY);
    return () => clearTimeout(timer);
  }, [enterpriseId, refresh]);

  const context = useMemo<PartyForm<Rec>>(
    () => ({
      record: record ?? {},
      isEditing,
      nature,
      bind: (section, page) => void (page ? shown.set(section, page) : shown.delete(section)),
      fill: (section, values) => shown.get(section)?.form.setData(values),
      valuesOf: section => shown.get(section)?.form.getData() ?? {},
    }),
    [record, isEditing, nature, shown],
  );

  const submit = () =>
    runTask(async () => {
      for (const section of checks) await check(shown.get(section));
      const values = pages.map(({ section }) => [section, context.valuesOf(section)]);
      await save(Object.fromEntries(values) as PartyValues);
    });

  return (
    <View style={styles.screen}>
      <VyTitleBar title={title} />
      <PartyFormContext value={context}>
        <SubTab lazy={false} routes={[...pages]} />
      </PartyFormContext>
      <SaveBar title={isEditing ? '保存' : '提交'} edited={edited} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
