import { api } from '@/api/api';
import type { Action } from '@/kit/screen/Action';
import { ask } from '@/kit/screen/ask';
import { submitDecision } from '@/kit/review/submitDecision';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { runTask } from '@/kit/screen/runTask';
import { useParams } from '@/kit/screen/useParams';
import { Authority } from '@/stores/Authority';
import type { LogisticsVehicle } from '../records/LogisticsVehicle';
import { type LogisticsListParams, noticeKeyOf } from './noticeKeyOf';
import { Vehicles } from './Vehicles';

declare module '@/services/screens' {
  interface Screens {
    LogisticsList: LogisticsListParams;
  }
}

const { logisticsCreate, logisticsEdit, logisticsDelete } = Authority.logistics;

/** The vehicles of a notice. Those of the platform can be changed and deleted here. */
export function LogisticsList() {
  const { logisticsAmount, ...notice } = useParams<'LogisticsList'>();
  const noticeKey = noticeKeyOf(notice);
  const { logisticsMethod, logisticsType = noticeKey.fulfillType, enterNoticeId, exitNoticeId } = notice;
  const open = (data?: LogisticsVehicle) =>
    $navigate('NewLogistics', {
      logisticsMethod,
      logisticsType,
      enterNoticeId,
      exitNoticeId,
      parent: 'logisticsList',
      data,
    });
  const remove = async ({ logisticsId }: LogisticsVehicle) => {
    if (!(await ask({ title: '确认删除吗？', confirm: '确认删除' }))) return;
    // `submitDecision` reports the notice as changed: lists show whether it has a vehicle.
    await runTask(() =>
      submitDecision(noticeKey.fulfillId, () => api.logistics.del({ logisticsId }), '删除成功！'),
    );
  };
  const actions: Action<LogisticsVehicle[]>[] = [
    { name: '添加承运车辆', code: logisticsCreate, bar: 'main', run: () => open() },
  ];
  return (
    <DetailScreen
      title="物流信息"
      idKey={noticeKey.fulfillType === 'ENTER_NOTICE' ? 'enterNoticeId' : 'exitNoticeId'}
      load={() => api.logistics.list({ ...noticeKey, enterNoticeId })}
      actions={actions}
    >
      {vehicles => (
        <Vehicles
          vehicles={vehicles}
          freight={logisticsAmount}
          footer={vehicle =>
            logisticsMethod === 'PLATFORM'
              ? [
                  {
                    title: '删除',
                    code: logisticsDelete,
                    theme: 'tertiary',
                    onPress: () => void remove(vehicle),
                  },
                  { title: '修改', code: logisticsEdit, theme: 'tertiary', onPress: () => open(vehicle) },
                ]
              : undefined
          }
        />
      )}
    </DetailScreen>
  );
}
