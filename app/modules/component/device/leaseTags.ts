import { labelOf } from '@/config/enums/enumTable';
import { LEASING_MODEL, VALUATION_WAY } from '@/config/enums/leaseEnums';
import { getDeviceValuationRule, type ValuationOfLine } from '../valuation/valuationRules';
import { amountText } from '@/kit/values/amountText';

/** The lease terms of a device: how it is paid, and its prices including tax. */
export interface LeaseTerms extends ValuationOfLine {
  taxMonthPrice?: number;
  taxDayPrice?: number;
  taxHourPrice?: number;
  taxMachineTeamPrice?: number;
  /** Per unit of work. */
  taxPrice?: number;
}

/** The terms of a device as short tags. A price that wasn't agreed is 0 or missing, and gets no tag. */
export function leaseTags(terms: LeaseTerms): (string | undefined)[] {
  const { leasingModel, valuationWay } = terms;
  const unit = terms.unit || getDeviceValuationRule(valuationWay)?.unit || '';
  const price = (amount: number | undefined, per: string) =>
    amount ? amountText(amount, `元/${per}`) : undefined;
  return [
    labelOf(LEASING_MODEL, leasingModel),
    labelOf(VALUATION_WAY, valuationWay),
    price(terms.taxMonthPrice, '月'),
    price(terms.taxDayPrice, '日'),
    price(terms.taxHourPrice, '小时'),
    price(terms.taxMachineTeamPrice, '台班'),
    price(terms.taxPrice, unit),
  ];
}
