import { pick, uniq } from 'es-toolkit';
import { api } from '@/api/api';
import { type Fields, when } from '@/form/fieldTypes';
import { isTimeout } from '@/modules/component/order/isTimeout';
import { useParams } from '@/kit/screen/useParams';
import { userStore } from '@/stores/userStore';
import { devicesOn, type EnterDeviceListParams } from '../devices/enterDevices';
import { entryLimit } from '../entryLimit';
import type { EnterConfirmRequest } from '../records/EnterHandover';
import type { SiteDevice } from '../records/SiteDevice';
import { commonStart } from './commonStart';
import {
  readOnlyInput,
  HANDOVER_WAYS,
  internalNote,
  lateReason,
  leaseBegin,
  placeFields,
} from './handoverFields';
import { HandoverScreen } from './HandoverScreen';

interface EnterConfirmParams extends EnterDeviceListParams {
  serviceDeviceIds: string[];
}

declare module '@/services/screens' {
  interface Screens {
    EnterConfirm: EnterConfirmParams;
  }
}

const fields = {
  ...placeFields,
  preEntryTime: readOnlyInput('预期进场时间'),
  leaseBeginTime: {
    ...leaseBegin(
      '默认为预期进场时间与设备到达时间的最晚值，请仔细确认，否则会影响计费或台班单提交。',
      '若设备的起租时间不同，请分批发起确认。',
    ),
    sets: entryLimit('leaseBeginTime'),
  },
  enterDeliverWay: {
    title: '交付方式',
    valueType: 'radio',
    required: true,
    options: HANDOVER_WAYS,
    defaultValue: 'SCENE',
  },
  enterRemarks: internalNote('enter'),
} satisfies Fields;

const HOURS = [
  { type: 'number', precision: 2, message: '运行时间只能输入数字并至多保留两位小数！' },
  { min: 0, max: 100000000, message: '运行时间应在0～100000000！' },
] as const;

/** Asks the customer to confirm that devices have arrived on the site. */
export function EnterConfirm() {
  const { enterApplyId = '', serviceDeviceIds = [], ...apply } = useParams<'EnterConfirm'>();
  const { customerId, preEntryTime, projectAddr } = apply;
  const isLate = ({ arriveTime }: SiteDevice) => isTimeout(arriveTime, preEntryTime);
  return (
    <HandoverScreen
      direction="enter"
      applyId={enterApplyId}
      load={async () => {
        const [groups] = await Promise.all([
          api.enterConfirm.enterConfirmInfo({ enterApplyId, serviceDeviceIds }),
          userStore.getEnterLimitDate(),
        ]);
        return groups;
      }}
      loadReady={async () =>
        devicesOn(await api.enter.deviceList({ enterApplyId, customerId, status: 'ALREADY_ARRIVE' }))
      }
      count={serviceDeviceIds.length}
      fields={fields}
      start={devices => ({
        ...pick(apply, ['customerName', 'projectName', 'preEntryTime']),
        // A place without a name has its address as its title, which would appear twice.
        address: uniq([projectAddr?.address, projectAddr?.addressTitle]).join(''),
        leaseBeginTime: commonStart(devices, preEntryTime, userStore.enterLimitDate),
      })}
      mark={device => isLate(device) && '到场超时'}
      fieldsOf={(device, fees) => ({
        enterDeliverRemarks: { title: '进场随机附件' },
        enterUsageTime: { title: '运行时间(h)', placeholder: '填写运行时间', rules: HOURS },
        enterDeliverDesc: { title: '设备交付备注' },
        ...fees,
        ...when(isLate(device), lateReason),
      })}
      save={({ common, ...launch }) =>
        api.enterConfirm.enterConfirmLaunch({
          enterApplyId,
          ...pick(common, ['leaseBeginTime', 'enterDeliverWay', 'enterRemarks']),
          ...launch,
        } as EnterConfirmRequest)
      }
    />
  );
}
