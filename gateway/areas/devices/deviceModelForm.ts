import { pick } from 'es-toolkit';
import { refuse, requireFields } from '../../refuse';
import { deviceCategoryOf } from '../lookUps/deviceCategories';
import type { DeviceModel } from './DeviceModel';

const MOST_TIERS = 10;

const rises = (values: (number | string)[]) =>
  values.every((value, index) => index === 0 || Number(value) > Number(values[index - 1]));

/** Checks what the form of a device model sends and turns it into the model's fields. */
export function readDeviceModelForm(form: DeviceModel): Omit<DeviceModel, 'id' | 'updateTime'> {
  requireFields(form, { categoryId: '设备品类', counts: '仓库', leaseMode: '租赁模式' });
  const { id: categoryId, needMaster } = deviceCategoryOf(form.categoryId);
  if (!needMaster && form.leaseMode !== 'DRY_LEASE') refuse('该品类仅支持干租');
  const isCounted = form.counts.every(
    ({ totalCount, deviceCount }) => totalCount >= 1 && deviceCount <= totalCount,
  );
  if (!isCounted) refuse('闲置待租台量不能超过总台量');

  const reductions = form.reductions ?? [];
  const days = reductions.map(({ dayNum }) => dayNum);
  const shares = reductions.map(({ reduction }) => reduction);
  if (reductions.length > MOST_TIERS || !rises(days) || !rises(shares)) refuse('运费减免政策不正确');

  return {
    ...pick(form, ['tenantId', 'quoteText', 'leaseMode', 'provideFreight', 'freightPrice', 'reductionMsg']),
    ...pick(form, ['prices']),
    categoryId,
    reductions,
    params: form.params.map(param => pick(param, ['paramId', 'paramName', 'paramVal', 'unit'])),
    counts: form.counts.map(count => pick(count, ['storageId', 'totalCount', 'deviceCount'])),
  };
}
