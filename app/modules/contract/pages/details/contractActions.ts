import { SIGN_STATUS } from '@/config/enums/signing';
import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { recordGone } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';
import type { ContractRecord, ContractView } from './ContractView';
import { shareContract } from './shareContract';

const { WAIT_SIGN, APPROVE_FAIL, WAIT_APPROVE } = SIGN_STATUS;

/** The actions on a contract's page. There are none once it is signed. */
export function contractActions<Rec extends ContractRecord>(view: ContractView<Rec>): Action<Rec>[] {
  const { codes, isReadOnly = () => false } = view;
  const hasStatus =
    (...states: { value: string }[]) =>
    (contract: Rec) =>
      !isReadOnly(contract) && states.some(({ value }) => value === contract.status);
  const unsigned = hasStatus(WAIT_SIGN, APPROVE_FAIL);

  const cancel = async ({ id }: Rec) => {
    if (!(await ask({ title: '确定取消吗？' }))) return;
    await runTask(async () => {
      await view.cancel({ id });
      $toast('已取消合同！');
      recordGone(id);
      $goBack();
    });
  };
  // Our company, whose seal the copy gets, may have been changed since the contract was loaded.
  const share =
    (sealed: boolean) =>
    ({ id }: Rec) =>
      shareContract(id, async () => view.download(await view.load({ id })), sealed);

  return [
    {
      name: '取消',
      code: codes.cancelContract,
      when: hasStatus(WAIT_APPROVE, WAIT_SIGN, APPROVE_FAIL),
      run: cancel,
    },
    { name: '修改', code: codes.changeContract, when: unsigned, run: view.change },
    {
      name: '上传合同',
      code: codes.uploadContract,
      when: unsigned,
      run: ({ id, signDate }) => $navigate(view.upload, { id, signDate }),
    },
    { name: '下载带章合同', code: codes.downloadContract, when: unsigned, run: share(true) },
    { name: '下载不带章合同', code: codes.downloadContract, when: unsigned, run: share(false) },
  ];
}
