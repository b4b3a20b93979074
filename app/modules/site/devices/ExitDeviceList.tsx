import { useState } from 'react';
import { api } from '@/api/api';
import { ListScreen } from '@/kit/screen/ListScreen';
import { remountOnNewParams } from '@/kit/screen/useParamsKey';
import { useParams } from '@/kit/screen/useParams';
import { useRequest } from '@/kit/screen/useRequest';
import type { ExitOfDevices } from './exitDevices';
import { ExitDevicesInState } from './ExitDevicesInState';
import { ExitScanCheckTab } from './ExitScanCheckTab';
import { ExitCustomerConfirmTab } from './ExitCustomerConfirmTab';

declare module '@/services/screens' {
  interface Screens {
    ExitDeviceList: ExitOfDevices;
  }
}

const QUITTING = '待退租';

/** The states of an exit application in which machines can still be added. */
const OPEN: string[] = ['WAITING_END_LEASE', 'WAITING_CONFIRM'];

/** The devices of an exit application, with a tab for each state. */
export const ExitDeviceList = remountOnNewParams(function ExitDeviceList() {
  const apply = useParams<'ExitDeviceList'>() as ExitOfDevices;
  const { exitApplyId, customerOrderId } = apply;
  const [inFront, setInFront] = useState(QUITTING);
  // The user's actions in these tabs may change the state of the application, or cancel it.
  const { data: now = apply } = useRequest(() => api.exit.exitApplyDetail({ exitApplyId }), {
    refreshOnWindowFocus: true,
  });
  const add = {
    name: '添加退场设备',
    onPress: () => $navigate('CustomWebView', { uri: '/exit/add-devices', customerOrderId, exitApplyId }),
  };
  return (
    <ListScreen
      title="退场设备清单"
      add={inFront === QUITTING && OPEN.includes(now.status) ? [add] : []}
      onShow={setInFront}
      tabs={[
        { name: QUITTING, page: <ExitScanCheckTab apply={apply} /> },
        { name: '待确认退场', page: <ExitCustomerConfirmTab apply={apply} /> },
        { name: '回仓中', page: <ExitDevicesInState apply={apply} status="WAITING_EXIT" /> },
        { name: '全部', page: <ExitDevicesInState apply={apply} status="ALL" /> },
      ]}
    />
  );
});
