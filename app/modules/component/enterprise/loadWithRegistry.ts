import type { RefObject } from 'react';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import type { FormValues } from '@/form/fields';
import type { FormHandle } from '@/form/FormStore';

/** The forms for which the registry has been asked. */
const checkedForms = new WeakSet<FormHandle>();

/**
 * Loads a record for its form. Once per form, the server also compares the record's enterprise with the public
 * registry. If that has newer data, it is filled in later, into fields that nobody has changed.
 */
export async function loadWithRegistry<Rec>(
  form: RefObject<FormHandle>,
  enterpriseId: string,
  load: () => Promise<Rec>,
  fill: (record: Rec) => FormValues,
): Promise<Rec> {
  const { current } = form;
  const fillIn = current.expectData();
  const updateFromRegistry = async () => {
    if (!(await api.enterprise.checkUpdate({ id: enterpriseId }))) return;
    fillIn(fill(await load()));
    $toast('企业名称或法人发生更新，已自动更新。');
  };
  const record = await load();
  if (!checkedForms.has(current)) updateFromRegistry().catch(error => $toast(messageOf(error)));
  checkedForms.add(current);
  return record;
}
