import type { Merchant as MerchantDetails } from '@/modules/merchantInformation/pages/merchants/Merchant';
import type { InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { MapAddress } from '@/services/places/MapAddress';
import { addresses, addressOf } from '../../model/addresses';
import { SAMPLE_ORDER_DAYS, time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { decisionMaker, invoiceInfo, cycle } from '../parties/partySamples';
import { Records } from '../../model/Records';
import { branchesIn } from '../enterprises/bankBranches';
import { type Enterprise, isLessor } from '../enterprises/Enterprise';
import { samplePicture } from '../files/samplePicture';
import type { Signer } from '../signers/Signer';

/** The fields of the merchant form that are stored as they were sent. */
export const PROFILE_FIELDS = [
  'authType',
  'authorizationLetter',
  'idCardFront',
  'idCardBack',
  'tenantSource',
  'tenantSourceMsg',
  'personnelSize',
  'tenantLevel',
  'totalAssets',
  'assetLiabilityRatio',
  'bankProvinceCode',
  'bankProvinceName',
  'bankCityCode',
  'bankCityName',
  'toPublicBankAccount',
  'subbranchBank',
  'headOfficeBank',
  'bankNumber',
  'bankAccount',
  'bankName',
  'deviceInventory',
  'vacancyRates',
  'deviceOperatorNum',
  'specialServicePersonnel',
  'supplyCoverage',
  'logisticsCapability',
  'supportNightOrder',
  'supportUrgentOrder',
  'logisticsCoverageRadius',
  'serviceCoverageRadius',
  'paymentMethods',
  'ordinaryInvoice',
  'specialInvoice',
  'noInvoice',
  'keyDecisionMaker',
  'decisionMakerTel',
  'decisionMakerAge',
  'decisionMakerPosition',
] as const satisfies (keyof MerchantDetails)[];

export type MerchantProfile = Pick<MerchantDetails, (typeof PROFILE_FIELDS)[number]>;

/** A person or company who rents out machines. */
export interface Merchant {
  id: string;
  property: 'ENTERPRISE' | 'PERSONAL';
  signerId: string;
  enterpriseId?: string;
  merchantsBdId: string;
  createTime: string;
  addr: MapAddress;
  profile: MerchantProfile;
  invoice?: InvoiceInfo;
}

const BDS = ['1002', '1009', '1008'];

const business = (number: number): MerchantProfile => ({
  deviceInventory: 12 + number * 7,
  vacancyRates: 15,
  deviceOperatorNum: 4 + number,
  specialServicePersonnel: 2,
  supplyCoverage: cycle(number, 'PROVINCIAL', 'MUNICIPAL', 'REGIONAL'),
  logisticsCapability: cycle(number, 'SUPPORT', 'NOT_SUPPORT'),
  supportUrgentOrder: true,
  supportNightOrder: number % 2 === 0,
  serviceCoverageRadius: 200,
  logisticsCoverageRadius: 300,
  paymentMethods: cycle(number, 'ACCOUNTING_PERIOD', 'CASH'),
  ordinaryInvoice: true,
  specialInvoice: number % 2 === 0,
});

function enterpriseProfile(number: number, { provinceCode, provinceName, cityCode, cityName }: MapAddress) {
  const branch = branchesIn(cityName)[0];
  return {
    ...cycle<MerchantProfile>(
      number,
      { authType: 'CORPORATE_FACE' },
      { authType: 'AUTHORIZATION_LETTER', authorizationLetter: samplePicture('企业授权书') },
    ),
    personnelSize: cycle(number, 'FROM_50', 'UNDER_50'),
    bankProvinceCode: provinceCode,
    bankProvinceName: provinceName,
    bankCityCode: cityCode,
    bankCityName: cityName,
    toPublicBankAccount: String(6222021001220000 + number * 733),
    headOfficeBank: branch?.bank,
    subbranchBank: branch?.lname,
    bankNumber: branch?.bankCode,
    ...decisionMaker(20 + number),
  };
}

const personProfile = (number: number) => ({
  totalAssets: 150 + number,
  assetLiabilityRatio: 30,
  bankAccount: String(6217001180002460000 + number * 733),
  bankName: '中国建设银行',
  idCardFront: samplePicture('身份证人像面'),
  idCardBack: samplePicture('身份证国徽面'),
});

/** Sample merchants: enterprises, and as many persons. Those without a contract have incomplete details. */
export const merchantRecords = (signers: Signer[], enterprises: Enterprise[]) => {
  const lessors = enterprises.filter(isLessor);
  return new Records<Merchant>(
    200001,
    signers.slice(60, 60 + 2 * lessors.length).map((signer, index) => {
      const enterprise = lessors[index];
      const addr = enterprise ? addressOf(enterprise) : addresses[index]!;
      const isComplete = index % 6 !== 5;
      return {
        property: enterprise ? 'ENTERPRISE' : 'PERSONAL',
        signerId: signer.id,
        enterpriseId: enterprise?.id,
        merchantsBdId: cycle(index, ...BDS),
        createTime: time(-SAMPLE_ORDER_DAYS - 3 * index),
        addr,
        profile: {
          tenantSource: cycle(index, 'VISIT', 'REFERRAL', 'OTHERS'),
          tenantSourceMsg: index % 3 === 2 ? '行业展会' : undefined,
          tenantLevel: cycle(index, 'LARGE', 'MEDIUM', 'SMALL'),
          ...(isComplete && {
            ...business(index),
            ...(enterprise ? enterpriseProfile(index, addr) : personProfile(index)),
          }),
        },
        invoice: isComplete ? invoiceInfo(enterprise ?? signer, addr) : undefined,
      };
    }),
  );
};

export const merchantName = (model: Model, { enterpriseId, signerId }: Merchant): string =>
  enterpriseId ? model.enterprises.get(enterpriseId).name : model.signers.get(signerId).name;
