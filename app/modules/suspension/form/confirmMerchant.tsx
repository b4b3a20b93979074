import dayjs from 'dayjs';
import { isEqual } from 'es-toolkit';
import { ask } from '@/kit/screen/ask';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { SuspensionTerms, TenantSuspension } from '../Suspension';

type Original = Pick<TenantSuspension, 'originalBeginTime' | 'originalEndTime' | 'originalServiceDeviceIds'>;

const isSameMoment = (one?: string, other?: string) => !!one && !!other && dayjs(one).isSame(other);

/** Whether the merchant's terms equal those of the customer. Unknown terms count as different. */
export const matchesCustomerTerms = (
  { originalBeginTime, originalEndTime, originalServiceDeviceIds = [] }: Original,
  { beginTime, endTime, serviceDeviceIds }: SuspensionTerms & { serviceDeviceIds: string[] },
): boolean =>
  isSameMoment(beginTime, originalBeginTime) &&
  isSameMoment(endTime, originalEndTime) &&
  isEqual(new Set(serviceDeviceIds.map(String)), new Set(originalServiceDeviceIds.map(String)));

/** Reminds the BD to agree with the merchant before submitting, and warns if the terms differ from the customer's. */
export const confirmMerchant = (isEdit: boolean, isAgreed: boolean) =>
  ask({
    title: isEdit ? '确认修改' : '确认提交',
    text: isAgreed ? (
      `请先与商户协商一致后再${isEdit ? '将修改' : ''}提交至商户，避免无效提交报停`
    ) : (
      <>
        报停信息
        <VyText style={{ color: color.red }}>与客户报停不一致，</VyText>
        请确保已与商户协商一致且报停信息填写无误后再提交
      </>
    ),
    confirm: '提交',
    cancel: '稍后',
  });
