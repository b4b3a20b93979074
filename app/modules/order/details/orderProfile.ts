import { ORDER_TYPE } from '@/config/enums/leaseEnums';
import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { SideName } from '@/modules/component/party/PARTIES';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { OrderParties, OrderDetail } from '../OrderDetail';
import { ORDER_SIDES, type OrderKind } from '../orderSides';
import { orderHasStatus, isIntermediary, isSigned } from '../orderState';
import { orderDocuments, contractDocuments } from './documents';

const signMethodText = ({ signMethod }: OrderDetail) =>
  signMethod && (signMethod === 'ONLINE_SIGN' ? '电子合同签约' : '纸质合同签约');

/** An enterprise is identified by its credit code, a person by their identity card. */
const idNumberName = (isPerson: boolean) => (isPerson ? '身份证' : '统一信用代码');

const signerRows = (basic: OrderParties, party: 'partyA' | 'partyB', visible: boolean): InfoCardItem[] =>
  [
    { name: '合同签署人', value: basic[`${party}SignerName`] },
    { name: '签署人身份证', value: basic[`${party}SignerIdNumber`] },
    { name: '签署人手机号', value: basic[`${party}SignerPhone`], type: 'phone' as const },
  ].map(row => ({ ...row, visible }));

const contactRows = (name: string, person: unknown, phone: unknown, visible = true): InfoCardItem[] => [
  { name, value: person, visible },
  { name: '联系人电话', value: phone, type: 'phone', visible },
];

const authorizerRows = ({ authorizers }: OrderParties, withPhone: boolean): InfoCardItem[] =>
  (authorizers ?? []).flatMap((person, index) => {
    const number = index + 1;
    return [
      { name: `现场授权人 ${number}`, value: person.authorizerName },
      { name: `授权人 ${number} 身份证`, value: person.authorizerIdNumber },
      {
        name: `授权人 ${number} 手机号`,
        value: person.authorizerPhone,
        type: 'phone',
        visible: withPhone,
      },
    ];
  });

function orderRows(order: OrderDetail, side: OrderKind, party?: SideName): InfoCardItem[] {
  const { details } = ORDER_SIDES[side];
  const { relationCustomerOrderId: id, relationCustomerOrderCode: relation } = order;
  const copied = side === 'league' ? ('clipboard' as const) : undefined;
  return [
    { name: '合作模式', value: getCooperationModeName(order.cooperationMode) },
    {
      name: order.orderType === ORDER_TYPE.ORDINARY ? '转企业订单' : '原个人订单',
      value: relation,
      visible: side !== 'tenant' && !!relation,
      onPress: () => $push(details, { id: id!, orderType: 'customer' }),
    },
    { name: '合同编号', value: order.contractCode, type: copied, visible: orderHasStatus('END')(order) },
    { name: '订单编号', value: order.code || order.orderCode, type: copied },
    { name: '创建时间', value: order.createTime },
    { name: '签约日期', value: order.signDate, visible: isSigned(order) },
    { name: '签约方式', value: signMethodText(order), visible: isSigned(order) },
    { name: '订单合同类型', value: order.orderContractsTypeDesc, visible: isSigned(order) },
    ...contractDocuments(order, side, party),
    ...orderDocuments(order, side, party),
  ];
}

function lessorRows(order: OrderDetail, side: OrderKind): InfoCardItem[] {
  const basic = order.basic ?? {};
  const isPerson = basic.partyANature === 'PERSONAL';
  return [
    { name: '出租方主体', value: basic.partyAName },
    { name: idNumberName(isPerson), value: basic.partyAUnifiedSocialCreditCode },
    { name: '法定代表人', value: basic.partyALegalPerson, visible: !isPerson },
    { name: '通讯地址', value: basic.partyAAddress },
    ...signerRows(basic, 'partyA', side === 'tenant' && !isIntermediary(order)),
    ...contactRows('出租方联系人', basic.partyAContacts, basic.partyAPhone),
  ];
}

/** The rows about the lessee: the customer, or our company, which sublets a merchant's machines. */
function lesseeRows(order: OrderDetail, side: OrderKind): InfoCardItem[] {
  const basic = order.basic ?? {};
  const isPair = isIntermediary(order);
  const isMerchants = side === 'tenant' && !isPair;
  const isEnterprise = isMerchants || basic.partyBNature === 'ENTERPRISE';
  const servesEnterprise = order.property === 'ENTERPRISE';
  return [
    { name: '承租方主体', value: basic.partyBName },
    { name: idNumberName(!isEnterprise), value: basic.partyBUnifiedSocialCreditCode },
    { name: '法定代表人', value: basic.partyBLegalPerson, visible: isEnterprise },
    { name: '通讯地址', value: basic.partyBAddress },
    ...signerRows(basic, 'partyB', !isPair && side !== 'tenant'),
    ...(isMerchants ? [] : authorizerRows(basic, !isPair)),
    ...contactRows('承租方联系人', basic.partyBContacts, basic.partyBPhone, isPair || side === 'tenant'),
    ...contactRows(
      '现场联系人',
      basic.partyBContactName,
      basic.partyBContactPhone,
      isMerchants && servesEnterprise,
    ),
    ...contactRows(
      '客户联系人',
      basic.customerContactName,
      basic.customerContactPhone,
      isMerchants && !servesEnterprise,
    ),
  ];
}

export const orderProfile = (order: OrderDetail, side: OrderKind, party?: SideName): RecordSection[] => [
  { rows: orderRows(order, side, party) },
  { rows: lessorRows(order, side) },
  { rows: lesseeRows(order, side) },
];
