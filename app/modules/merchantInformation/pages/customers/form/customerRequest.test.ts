import { addressText } from '@/kit/display/addressText';
import { invoiceValues } from '@/modules/component/party/form/invoiceFields';
import { customerRequest } from './customerRequest';
import { customerValues } from './customerValues';

const addr = { address: '建设路1号', lat: 31, lng: 121, provinceName: '上海市', provinceCode: 310000 };

test('chosen records are sent by their ids, and the form’s helper fields are left out', () => {
  const request = customerRequest('ENTERPRISE', {
    signer: { name: '王建国' },
    contractSignerName: '王建国 ',
    addr,
    otherAddress: '3号楼 东门',
    customerSource: ['1', '11'],
    enterprise: { id: 'e1', name: '宏远' },
    sales: { value: 'u1', label: '陈志远', mobile: '138' },
    totalAssets: undefined,
    invoiceBankAccount: '62220000',
    invoiceBankAddress: { cityCode: '310100' },
    ...invoiceValues({ id: 'i1', phone: '8888888' }),
    invoice: 'ALL',
    hasMaster: false,
  });
  expect(request).toMatchObject({
    nature: 'ENTERPRISE',
    // As stored, if the signer is locked. The form has trimmed what the user can edit.
    contractSignerName: '王建国 ',
    addr: { ...addr, address: '建设路1号 3号楼 东门' },
    provinceName: '上海市',
    customerSourceId: '1',
    customerSourceSubId: '11',
    enterpriseId: 'e1',
    salesBdId: 'u1',
    salesBdPhone: '138',
    invoiceBankAccount: '62220000',
    invoiceBankCityCode: '310100',
    invoiceInfoAddDTO: { id: 'i1', phone: '8888888' },
    invoiceId: 'i1',
    specialInvoice: true,
    ordinaryInvoice: true,
    hasMaster: false,
  });
  for (const key of ['signer', 'sales', 'enterprise', 'otherAddress', 'invoice', 'totalAssets']) {
    expect(request).not.toHaveProperty(key);
  }
});

test.each([
  ['人民路 8 号', undefined, '人民路 8 号'],
  ['人民路8号', '3号楼', '人民路8号 3号楼'],
  ['人民路8号 3号楼', '3号楼', '人民路8号 3号楼'],
])('the address %s with the note %s is sent as %s', (address, otherAddress, sent) => {
  expect(customerRequest('PERSONAL', { addr: { address }, otherAddress }).addr).toEqual({ address: sent });
});

test('a note on an address without a street is still separate when the customer is edited', () => {
  const place = { address: '', addressTitle: '加油站' };
  const { addr } = customerRequest('PERSONAL', { addr: place, otherAddress: '加油站对面' });
  expect(customerValues({ addr })).toMatchObject({
    addr: { label: '加油站', value: place },
    otherAddress: '加油站对面',
  });
  expect(addressText(addr)).toBe('加油站对面');
});

test('an invoice without a recipient is made out to the enterprise', () => {
  const values = customerValues({
    enterpriseId: 'e1',
    enterpriseName: '宏远',
    unifiedSocialCreditCode: '91310104MA1100003K',
    customerInvoiceInfoVO: { id: 'i1', phone: '8888888', invoiceSubject: undefined, txIdNum: undefined },
  });
  expect(customerRequest('ENTERPRISE', values).invoiceInfoAddDTO).toEqual({
    id: 'i1',
    phone: '8888888',
    invoiceSubject: '宏远',
    txIdNum: '91310104MA1100003K',
  });
});
