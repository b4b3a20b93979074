import type { RefObject } from 'react';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import type { FormValues } from '@/form/fields';
import type { FormHandle } from '@/form/HeldValues';

/**
 * Loads a record for its form. The public registry is asked beside it: what it knows better of the record's enterprise
 * comes in later, into those fields that nobody has changed.
 */
export async function loadWithRegistry<Rec>(
  form: RefObject<FormHandle>,
  enterpriseId: string,
  load: () => Promise<Rec>,
  fill: (record: Rec) => FormValues,
): Promise<Rec> {
  const fillIn = form.current.expectData();
  const renew = async () => {
    if (!(await api.enterprise.checkUpdate({ id: enterpriseId }))) return;
    fillIn(fill(await load()));
    $toast('企业名称或法人发生更新，已自动更新。');
  };
  const record = await load();
  renew().catch(error => $toast(messageOf(error)));
  return record;
}
