import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';
import { ask } from '@/kit/screen/ask';
import { recordChanged } from '@/kit/screen/recordChanges';
import { runTask } from '@/kit/screen/runTask';

/** A customer's suspension can't be signed before it is approved: now, or when the BD comes back to it. */
export async function offerApproval(id: string, title?: string): Promise<void> {
  const text = '客户报停需经过审批，是否立即发起企业微信审批流程？';
  if (!(await ask({ title, text, confirm: '发起审批', cancel: '稍后发起' }))) return;
  await runTask(async () => {
    await api.suspension.initiateApprove({ id }).catch((failure: unknown) => {
      // Without an answer the approval may well be running.
      throw isRefusal(failure) ? new Error('提交企业微信审批流程失败，请重试') : failure;
    });
    $toast('发起审批成功！');
    recordChanged(id);
  });
}
