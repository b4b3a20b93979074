import type { DecisionMaker, InvoiceInfo } from '@/modules/component/party/partyProfile';
import type { MapAddress } from '@/services/places/MapAddress';
import type { Enterprise } from '../enterprises/Enterprise';
import type { Signer } from '../signers/Signer';
import { fullAddress } from '../../model/addresses';
import { personName } from '../../model/names';

/** The value for a number, taking the values in turn. */
export const cycle = <Value>(number: number, ...values: Value[]) => values[number % values.length]!;

export const decisionMaker = (number: number): DecisionMaker => ({
  keyDecisionMaker: personName(400 + number),
  decisionMakerTel: String(13816000000 + number * 50021),
  decisionMakerAge: cycle(number, 'FROM_40', 'FROM_30', 'FROM_50'),
  decisionMakerPosition: cycle(number, '总经理', '项目经理', '采购经理'),
});

export const invoiceInfo = (party: Signer | Enterprise, address: MapAddress): InvoiceInfo => ({
  invoiceSubject: party.name,
  txIdNum: 'unifiedSocialCreditCode' in party ? party.unifiedSocialCreditCode : party.idCardNumber,
  contactAddress: fullAddress(address),
  phone: '4008208820',
  bankName: '中国建设银行',
  bankAccount: '6217001180002468013',
});
