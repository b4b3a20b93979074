import { api } from '@/api/api';
import { optionFilter } from '@/kit/filters/optionFilter';
import { ListPage } from '@/kit/screen/ListPage';
import { ITEM_STATES } from './DeviceItem';
import { DeviceItemCard } from './DeviceItemCard';

const filters = [optionFilter('state', '设备状态', ITEM_STATES)];

/** The machines of one model. */
export const DeviceItemListTab = ({ deviceId }: { deviceId: string }) => (
  <ListPage
    load={api.devices.deviceDetailList}
    query={{ deviceId }}
    filters={filters}
    totalTitle="个设备型号"
    showsZeroTotal
    focusRefresh
    card={item => <DeviceItemCard deviceId={deviceId} item={item} />}
  />
);
