import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { customerOrderRow, placeText } from '@/modules/component/siteRecord/siteRows';
import { vehiclesText } from '../carriers/vehiclesText';
import type { SiteApply, SiteApplyBase } from '../records/SiteApply';

export const vehiclesRow = ({ logistics, logisticsAmount = 0 }: SiteApply): InfoCardItem => ({
  name: '物流信息',
  value: vehiclesText(logistics),
  onPress: () => $navigate('LogisticsListShow', { logistics, logisticsAmount }),
});

/** The customer who leases the machines. */
export const customerRows = (apply: SiteApply): InfoCardItem[] => [
  {
    name: '客户编码',
    value: apply.customerCode,
    onPress: () => $navigate('CustomerDetails', { id: apply.customerId }),
  },
  customerOrderRow('客户租赁订单', apply),
  { name: '客户大区', value: apply.regionName },
];

export const applicantRows = ({ creator, createTime }: SiteApply): InfoCardItem[] => [
  { name: '申请人', value: creator },
  { name: '申请时间', value: createTime },
];

/** Where the machines are loaded, or the address of the project if the server sends the former only with lists. */
export const loadingPlace = ({ deliveryAddress, projectAddr }: SiteApplyBase) =>
  placeText(deliveryAddress)
    ? { name: '装车地址', place: deliveryAddress }
    : { name: '详细地址', place: projectAddr };
