import { pick } from 'es-toolkit';
import type { DeviceModelForm } from '@/modules/merchantInformation/pages/deviceModels/DeviceModel';
import { refuse, requireFields } from '../../refuse';
import { deviceCategoryOf } from '../referenceData/deviceCategories';
import type { DeviceModel } from './DeviceModel';

const MAX_TIERS = 10;

const rises = (values: (number | string | undefined)[]) =>
  values.every((value, index) => index === 0 || Number(value) > Number(values[index - 1]));

/** Checks the form and turns it into the device model's fields. */
export function readDeviceModelForm(form: DeviceModelForm): Omit<DeviceModel, 'id' | 'updateTime'> {
  requireFields(form, { categoryId: '设备品类', counts: '仓库', leaseMode: '租赁模式' });
  const { id: categoryId, needMaster } = deviceCategoryOf(form.categoryId);
  if (!needMaster && form.leaseMode !== 'DRY_LEASE') refuse('该品类仅支持干租');
  const counts = form.counts.map(({ storageId, totalCount, deviceCount }) => ({
    storageId,
    totalCount: Number(totalCount),
    deviceCount: Number(deviceCount),
  }));
  const isCounted = counts.every(
    ({ totalCount, deviceCount }) => totalCount >= 1 && deviceCount <= totalCount,
  );
  if (!isCounted) refuse('闲置待租台量不能超过总台量');

  const reductions = form.reductions ?? [];
  const days = reductions.map(({ dayNum }) => dayNum);
  const shares = reductions.map(({ reduction }) => reduction);
  if (reductions.length > MAX_TIERS || !rises(days) || !rises(shares)) refuse('运费减免政策不正确');

  return {
    ...pick(form, ['tenantId', 'quoteText', 'freightPrice', 'reductionMsg']),
    prices: form.prices ?? [],
    categoryId,
    leaseMode: form.leaseMode as DeviceModel['leaseMode'],
    provideFreight: !!form.provideFreight,
    reductions,
    params: form.params.map(param => pick(param, ['paramId', 'paramName', 'paramVal', 'unit'])),
    counts,
  };
}
