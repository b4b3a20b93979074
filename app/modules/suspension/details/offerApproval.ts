import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import { ask } from '@/kit/screen/ask';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';

/** Offers to start the approval that a customer's suspension needs before it is signed. It can also start later. */
export async function offerApproval(id: string, title?: string): Promise<void> {
  const text = '客户报停需经过审批，是否立即发起企业微信审批流程？';
  if (!(await ask({ title, text, confirm: '发起审批', cancel: '稍后发起' }))) return;
  await runTask(async () => {
    await api.suspension.initiateApprove({ id }).catch((failure: unknown) => {
      // Only a refusal means that it has failed. If the response was lost, the approval may have started all the same.
      throw isRefusal(failure) ? new Error('提交企业微信审批流程失败，请重试') : failure;
    });
    $toast('发起审批成功！');
    recordChanged(id);
  });
}
