import { pick } from 'es-toolkit';
import type { ClueBase, ClueForm } from '@/modules/business/pages/clues/ClueRecord';
import { divisionsOf } from '@/services/places/divisions';
import type { MapAddress } from '@/services/places/MapAddress';
import type { Call } from '../../Area';
import type { AllFields } from '../../model/AllFields';
import { date } from '../../model/clock';
import { refuse, requireFields, requireMobile } from '../../refuse';
import { readableCustomer } from '../customers/customerRights';
import { deviceCategoryOf } from '../referenceData/deviceCategories';
import { requireEntry } from '../referenceData/dictionaries';
import type { Clue } from './Clue';

/** Checks the form and turns it into the clue's fields. */
export function readClueForm(call: Call, form: ClueForm): AllFields<ClueBase & Pick<Clue, 'devices'>> {
  requireFields(form, {
    customerId: '客户名称',
    customerContacts: '客户联系人',
    customerPhone: '联系人电话',
    expiration: '需求时间节点',
    provinceCode: '施工地点',
    address: '具体地址',
    deviceCategory: '设备需求',
  });
  readableCustomer(call, form.customerId);
  requireMobile(form.customerPhone, '联系人电话');
  if (form.expiration < date()) refuse('需求时间节点不能早于今天');
  const { constructionType, clueLevel, addressDescription } = form;
  if (constructionType) requireEntry('CLUE_CONSTRUCTION_TYPE', constructionType, '施工类型');
  return {
    ...pick(form, ['customerId', 'customerContacts', 'customerPhone', 'expiration']),
    constructionType,
    clueLevel,
    addressDescription,
    address: { ...form.address, ...divisionsOf(form) } as MapAddress,
    devices: form.deviceCategory.map(({ deviceCategoryId, deviceAmount: amount }) => {
      if (!Number.isInteger(amount) || amount < 1) refuse('设备台量不正确');
      return { categoryId: deviceCategoryOf(deviceCategoryId).id, amount };
    }),
  };
}
