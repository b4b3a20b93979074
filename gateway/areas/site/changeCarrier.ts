import type { Carrier } from '@/modules/site/records/LogisticsVehicle';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse } from '../../refuse';
import type { SiteNotice } from './SiteNotice';

/** Changes who carries the machines of a notice. This is possible only while the notice has no vehicles. */
export function changeCarrier(model: Model, notice: SiteNotice, logisticsMethod: Carrier): void {
  if (notice.logisticsMethod === 'CUSTOMER') refuse('客户自行承运，不能更换承运方');
  if (where(model.vehicles.all, { noticeId: notice.id }).length)
    refuse('已有运输车辆信息，请删除后再尝试更换');
  notice.logisticsMethod = logisticsMethod;
}
