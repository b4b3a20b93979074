import { FormStore } from '@/form/FormStore';
import type { Merchant } from '../Merchant';
import { merchantFields } from './merchantFields';
import { merchantPages } from './merchantPages';
import { merchantRequest } from './merchantRequest';
import { merchantValues } from './merchantValues';
import { supplyFields } from './supplyFields';

const stored: Merchant = {
  id: 'm1',
  name: '宏远机械租赁',
  property: 'ENTERPRISE',
  contractSignerId: 's1',
  contractSignerName: '王建国',
  contractSignerPhone: '13916000000',
  enterpriseId: 'e1',
  enterpriseName: '宏远机械租赁',
  enterpriseRealNameAuth: 'UN_VERIFIED',
  merchantsBdId: 'u1',
  merchantsBdName: '林晓燕',
  provinceCode: 310000,
  provinceName: '上海市',
  addr: { address: '建设路1号 3号楼 东门', lat: 31, lng: 121 },
  tenantSource: 'OTHERS',
  tenantSourceDesc: '其它',
  tenantSourceMsg: '展会',
  personnelSize: 'FROM_50',
  keyDecisionMaker: '赵敏',
  bankProvinceName: '上海市',
  bankCityName: '上海市',
  idCardFront: [{ fileId: 'f1', url: 'https://x/1.jpg' }],
  deviceInventory: 12,
  supportNightOrder: true,
  ordinaryInvoice: true,
  noInvoice: false,
  tenantInvoiceInfoVO: { id: 'i1', phone: '8888888' },
};

function formOf(merchant: Merchant) {
  const state = { personal: merchant.property === 'PERSONAL', isEditing: true, record: merchant };
  const form = new FormStore({ ...merchantFields(state, {}), ...supplyFields(state.personal) });
  form.setData(merchantValues(merchant));
  return form;
}

test('choosing another kind of invoice, or none, resets the former one', () => {
  const form = formOf(stored);
  form.change('invoice', { value: 'specialInvoice' });
  form.change('specialSkill', { value: 'supportUrgentOrder' });
  expect(merchantRequest('ENTERPRISE', form.getData())).toMatchObject({
    specialInvoice: true,
    ordinaryInvoice: false,
    noInvoice: false,
    supportNightOrder: false,
    supportUrgentOrder: true,
  });
  form.change('invoice', null);
  expect(merchantRequest('ENTERPRISE', form.getData())).toMatchObject({
    specialInvoice: false,
    ordinaryInvoice: false,
    noInvoice: false,
  });
});

test('a stored merchant’s account can be changed even if the place of its bank is missing', () => {
  const canChangeAccount = (isEditing: boolean) => {
    const { fields } = merchantPages(false, isEditing)[1]!;
    const rows = typeof fields === 'function' ? fields({}, stored) : fields;
    return 'toPublicBankAccount' in rows && rows.toPublicBankAccount;
  };
  expect(canChangeAccount(true)).toMatchObject({ editable: true });
  expect(canChangeAccount(false)).toMatchObject({ editable: false });
});

test('fields that only describe enterprises aren’t sent for a person, even if they were stored', () => {
  const person = { ...stored, property: 'PERSONAL', authType: 'REMIT' } as const;
  const request = merchantRequest('PERSONAL', formOf(person).getData());
  expect(request).not.toHaveProperty('personnelSize');
  expect(request).not.toHaveProperty('keyDecisionMaker');
  expect(request).toMatchObject({ idCardFront: stored.idCardFront, deviceInventory: 12, authType: 'REMIT' });
});
