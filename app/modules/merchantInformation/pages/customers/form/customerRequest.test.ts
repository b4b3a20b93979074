import { HeldValues } from '@/form/HeldValues';
import type { PartyValues } from '@/modules/component/party/form/PartyForm';
import type { Customer } from '../Customer';
import { baseFields } from './baseFields';
import { customerPages } from './customerPages';
import { customerRequest } from './customerRequest';

const addr = { address: '建设路1号', lat: 31, lng: 121, provinceName: '上海市', provinceCode: 310000 };

test('the pages become one request', () => {
  const pages: PartyValues = {
    base: {
      contractSignerName: '王建国',
      addr,
      otherAddress: '3号楼 东门',
      customerSource: ['1', '11'],
      enterprise: { id: 'e1', name: '宏远' },
      sales: { value: 'u1', label: '陈志远', mobile: '138' },
      totalAssets: undefined,
    },
    collection: { invoiceBankAccount: '62220000', invoiceBankAddress: { cityCode: '310100' } },
    invoice: { id: 'i1', phone: '8888888' },
    business: { invoice: 'ALL', hasMaster: false },
  };
  const request = customerRequest('ENTERPRISE', pages);
  expect(request).toMatchObject({
    nature: 'ENTERPRISE',
    addr: { ...addr, address: '建设路1号 3号楼 东门' },
    provinceName: '上海市',
    customerSourceId: '1',
    customerSourceSubId: '11',
    enterpriseId: 'e1',
    salesBdId: 'u1',
    salesBdPhone: '138',
    invoiceBankAccount: '62220000',
    invoiceBankCityCode: '310100',
    invoiceId: 'i1',
    specialInvoice: true,
    ordinaryInvoice: true,
    hasMaster: false,
  });
  for (const key of ['sales', 'enterprise', 'otherAddress', 'invoice', 'totalAssets']) {
    expect(request).not.toHaveProperty(key);
  }
});

test('an address that holds blanks is cut only where it was put together', () => {
  expect(customerRequest('PERSONAL', { base: { addr: { address: '人民路 8 号' } } }).addr).toEqual({
    address: '人民路 8 号',
  });
});

test('a stored customer that is saved unchanged sends what was stored', () => {
  const stored: Customer = {
    id: 'c1',
    nature: 'PERSONAL',
    contractSignerId: 's1',
    contractSignerName: '王建国',
    contractSignerPhone: '13916000000',
    provinceCode: 310000,
    provinceName: '上海市',
    addr: { address: '建设路1号 3号楼 东门', addressTitle: '科创园', lat: 31, lng: 121 },
    customerSourceId: '1',
    customerSourceSubId: '11',
    customerSourceSubDesc: '陌生拜访',
    customerLevel: 'A',
    customerLevelDesc: 'A级',
    salesBdId: 'u1',
    salesBdName: '陈志远',
    salesBdPhone: '13800000001',
    idCardFront: [{ fileId: 'f1', url: 'https://x/1.jpg' }],
    hasMaster: false,
    noInvoice: true,
    businessDomains: ['ROAD'],
    businessDomainLabels: ['道路'],
  };
  const pages = customerPages(stored);
  const held = new HeldValues(
    baseFields({
      personal: true,
      isEditing: true,
      record: stored,
      signatoryVerified: false,
      authType: undefined,
    }),
  );
  held.setData(pages.base ?? {});
  const request = customerRequest('PERSONAL', {
    base: held.getData(),
    business: { hasMaster: pages.business?.hasMaster, invoice: pages.business?.invoice },
  });
  expect(request).toMatchObject({
    contractSignerId: 's1',
    addr: { address: '建设路1号 3号楼 东门', addressTitle: '科创园' },
    customerSourceSubId: '11',
    customerLevel: 'A',
    salesBdId: 'u1',
    salesBdName: '陈志远',
    idCardFront: stored.idCardFront,
    hasMaster: false,
    noInvoice: true,
  });
});
