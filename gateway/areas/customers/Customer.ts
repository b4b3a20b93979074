import type { CustomerForm } from '@/modules/merchantInformation/pages/customers/Customer';
import type { MapAddress } from '@/services/places/MapAddress';
import { addresses, addressOf } from '../../model/addresses';
import { branchesIn } from '../enterprises/bankBranches';
import { SAMPLE_ORDER_DAYS, time } from '../../model/clock';
import { type Enterprise, isLessor } from '../enterprises/Enterprise';
import { decisionMaker, invoiceInfo, cycle } from '../parties/partySamples';
import { Records } from '../../model/Records';
import { samplePicture } from '../files/samplePicture';
import type { SignerFields } from '../signers/contractSigner';
import type { Signer } from '../signers/Signer';

/** The fields of the customer form, stored as they were sent. */
export type CustomerProfile = Omit<CustomerForm, keyof SignerFields | 'enterpriseId' | 'salesBdId'>;

export interface Customer {
  id: string;
  createTime: string;
  signerId: string;
  /** Only set if the customer works for an enterprise. */
  enterpriseId?: string;
  salesBdId: string;
  /** The contact person and their number. By default, this is the signer. */
  contacts?: string;
  phone?: string;
  /** Colleagues who look after the customer as well. */
  cooperateBdIds: string[];
  profile: CustomerProfile;
}

const bankAccount = (address: MapAddress, number: number): Partial<CustomerProfile> => {
  const branch = branchesIn(address.cityName)[0];
  return {
    invoiceBankProvinceCode: String(address.provinceCode),
    invoiceBankProvinceName: address.provinceName,
    invoiceBankCityCode: String(address.cityCode),
    invoiceBankCityName: address.cityName,
    invoiceBankAccount: String(6222021001110000 + number * 733),
    invoiceHeadBankName: branch?.bank,
    invoiceBankName: branch?.lname,
    invoiceBankNum: branch?.bankCode,
  };
};

const business = (number: number): Partial<CustomerProfile> => ({
  businessDomains: cycle(number, ['HOUSING', 'MUNICIPAL'], ['HIGHWAY'], ['HOUSING']),
  constructionTypes: cycle(number, ['GENERAL'], ['SPECIAL', 'LABOUR']),
  deviceTypes: cycle(number, ['EXCAVATOR', 'CRANE'], ['LIFT'], ['ROLLER', 'EXCAVATOR']),
  businessCoverage: cycle(number, 'CITY', 'PROVINCE', 'REGION'),
  paymentMethod: cycle(number, 'PREPAYMENT', 'CASH', 'ACCOUNTING_PERIOD'),
  hasMaster: number % 3 === 0,
  ...cycle<Partial<CustomerProfile>>(
    number,
    { ordinaryInvoice: true, specialInvoice: true },
    { specialInvoice: true },
    { ordinaryInvoice: true },
    { noInvoice: true },
    { ordinaryInvoice: true },
  ),
});

/** The BD of a sample customer, by province. */
const salesBdOf = ({ provinceCode }: MapAddress, number: number) =>
  provinceCode === 440000
    ? cycle(number, '1006', '1007')
    : cycle(number, '1001', '1001', '1005', '1001', '1005');

/** Two of three sample customers work for an enterprise. Every second one has complete details. */
export const customerRecords = (signers: Signer[], enterprises: Enterprise[]) => {
  const builders = enterprises.filter(enterprise => !isLessor(enterprise));
  return new Records<Customer>(
    800001,
    signers.slice(0, 60).map((signer, index) => {
      const enterprise = index % 3 === 2 ? undefined : cycle(index, ...builders);
      const addr = enterprise ? addressOf(enterprise) : cycle(index, ...addresses);
      const isComplete = index % 2 === 0;
      const salesBdId = salesBdOf(addr, index);
      return {
        createTime: time(-SAMPLE_ORDER_DAYS - 2 * index),
        signerId: signer.id,
        enterpriseId: enterprise?.id,
        salesBdId,
        cooperateBdIds: cycle(index, [], [], ['1007'], [], ['1001', '1005']).filter(id => id !== salesBdId),
        profile: {
          nature: enterprise ? 'ENTERPRISE' : 'PERSONAL',
          addr,
          ...cycle(
            index,
            { customerSourceId: '1', customerSourceSubId: '11' },
            { customerSourceId: '2', customerSourceSubId: '21' },
            { customerSourceId: '1', customerSourceSubId: '12' },
          ),
          customerLevel: cycle(index, 'A', 'B', 'C', 'D'),
          ...(isComplete && business(index)),
          invoiceInfoAddDTO: isComplete ? invoiceInfo(enterprise ?? signer, addr) : undefined,
          ...(enterprise
            ? {
                ...([2, 4].includes(index % 8)
                  ? { authType: 'AUTHORIZATION_LETTER', authorizationLetter: samplePicture('企业授权书') }
                  : { authType: 'CORPORATE_FACE' }),
                personnelSize: cycle(index, 'FROM_50', 'UNDER_50', 'FROM_200'),
                enterpriseType: cycle(index, 'PRIVATE', 'STATE_OWNED'),
                ...(isComplete && { ...bankAccount(addr, index), ...decisionMaker(index) }),
              }
            : isComplete && {
                totalAssets: 80 + index,
                assetLiabilityRatio: 35,
                idCardFront: samplePicture('身份证人像面'),
                idCardBack: samplePicture('身份证国徽面'),
              }),
        },
      };
    }),
  );
};
