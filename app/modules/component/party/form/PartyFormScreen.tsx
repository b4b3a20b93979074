import { type ComponentType, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { color } from '@/VyComponent/base/theme';
import { SubTab } from '@/VyComponent/base/VyTab';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { LoadState } from '../../screen/LoadState';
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

/** The pages' titles, in the order in which the pages are checked. */
const TITLES: Record<PartySection, string> = {
  base: '基本信息',
  business: '业务信息',
  enterprise: '企业信息',
  collection: '收款信息',
  invoice: '开票信息',
};

/** After the screen has slid in. */
const CHECK_DELAY = 350;

interface PartyFormScreenProps<Rec extends object> {
  title: string;
  /** A person, not an enterprise. */
  personal: boolean;
  /** In the order of their tabs. */
  pages: { [Section in PartySection]?: ComponentType };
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
const check = ({ form, show }: PartyFormPage) =>
  form.validateFields().catch((error: unknown) => {
    show();
    throw error;
  });

/** The form of a customer or a merchant: a page for each side of them, saved as one. */
export function PartyFormScreen<Rec extends object>({
  title,
  personal,
  pages,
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
      personal,
      bind: (section, page) => void (page ? shown.set(section, page) : shown.delete(section)),
      fill: (section, values) => shown.get(section)?.form.setData(values),
      valuesOf: section => shown.get(section)?.form.getData() ?? {},
    }),
    [record, isEditing, personal, shown],
  );

  const sections = Object.keys(pages) as PartySection[];
  const submit = () =>
    runTask(async () => {
      for (const section of Object.keys(TITLES) as PartySection[]) {
        const page = shown.get(section);
        if (page) await check(page);
      }
      await save(Object.fromEntries(sections.map(section => [section, context.valuesOf(section)])));
    });

  return (
    <View style={styles.screen}>
      <VyTitleBar title={title} />
      <View style={styles.screen}>
        <PartyFormContext value={context}>
          <SubTab
            lazy={false}
            routes={sections.map(section => ({ name: TITLES[section], component: pages[section]! }))}
          />
        </PartyFormContext>
        {!edited.canSave && <LoadState request={edited} style={StyleSheet.absoluteFill} />}
      </View>
      <SaveBar title={isEditing ? '保存' : '提交'} edited={edited} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
