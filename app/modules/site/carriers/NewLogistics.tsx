import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { findRow } from '@/kit/screen/findRow';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordChanged } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import type { LogisticsVehicle, NoticeKey } from '../records/LogisticsVehicle';
import { type LogisticsListParams, noticeKeyOf } from './noticeKeyOf';

declare module '@/services/screens' {
  interface Screens {
    NewLogistics: LogisticsListParams & {
      /** The vehicle to change. */
      data?: LogisticsVehicle;
      /** The screen that opened the form. After 'notifyDetail', saving opens the list of the notice's vehicles. */
      parent?: 'logisticsList' | 'notifyDetail';
    };
  }
}

/** The vehicle as it is sent. Only a stored one has a `logisticsId`. */
type EnteredVehicle = LogisticsVehicle & NoticeKey;

const mobile = [{ type: 'phone' }] as const;

const fields = {
  transportNumber: { title: '车牌号', required: true, maxLength: 20 },
  driverName: { title: '司机', maxLength: 20 },
  driverPhone: { title: '司机电话', required: true, rules: mobile },
  urgentPhone: { title: '紧急联系电话', rules: mobile },
} satisfies Fields;

/** Adds or edits a vehicle that carries machines of a notice. */
export function NewLogistics() {
  const { data, parent, ...notice } = useParams<'NewLogistics'>();
  const noticeKey = noticeKeyOf(notice);
  return (
    <FormScreen
      title={`${data ? '修改' : '添加'}承运车辆`}
      id={data?.logisticsId}
      idKey="logisticsId"
      load={
        data &&
        (() =>
          findRow(
            api.logistics.list,
            { ...noticeKey, enterNoticeId: notice.enterNoticeId },
            ({ logisticsId }) => logisticsId === data.logisticsId,
          ))
      }
      fields={fields}
      request={values => ({ ...values, ...noticeKey, logisticsMethod: notice.logisticsMethod })}
      save={(vehicle: EnteredVehicle) =>
        data ? api.enterNotice.saveLogistics(vehicle) : api.logistics.add(vehicle)
      }
      onSaved={() => {
        $toast(data ? '修改成功！' : '新增成功！');
        // Lists show whether a notice has a vehicle.
        recordChanged(noticeKey.fulfillId);
        if (parent === 'notifyDetail')
          $replace('LogisticsList', { logisticsType: noticeKey.fulfillType, ...notice });
        else $goBack();
      }}
    />
  );
}
