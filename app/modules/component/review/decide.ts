import { recordChanged } from '../screen/recordChanges';

/** Enters what was decided about a record. Whatever shows the record hears of it. */
export async function decide(id: string, send: () => Promise<unknown>, done = '操作成功'): Promise<void> {
  try {
    await send();
  } catch (failure) {
    // It may be decided all the same: by somebody else, or with the answer lost on its way.
    void recordChanged(id);
    throw failure;
  }
  $toast(done);
  await recordChanged(id);
}
