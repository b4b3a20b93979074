import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import type { Suspension } from '../Suspension';

/** Cancels the suspension of one side. The related one of the other side stays. */
export const cancelSuspension = <Own extends Suspension>(
  [word, other]: ['客户', '商户'] | ['商户', '客户'],
  {
    cancel,
    ...offer
  }: Pick<Action<Own>, 'code' | 'when'> & { cancel: (form: { id: string }) => Promise<unknown> },
): Action<Own> => ({
  name: '取消',
  icon: 'new_option_icon_close',
  ...offer,
  run: async ({ id }) => {
    const question = {
      title: `取消${word}报停`,
      text: `${word}报停取消后不会影响关联的${other}报停。确定取消${word}报停吗？`,
      cancel: '再想想',
    };
    if (!(await ask(question))) return;
    await runTask(async () => {
      await cancel({ id });
      $toast('取消成功');
      recordChanged(id);
    });
  },
});
