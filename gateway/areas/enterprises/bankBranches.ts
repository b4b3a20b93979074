import { regionTable } from '@/config/regions/regionTable';

/** A branch of a bank, with the field names of the external bank directory. */
export interface BankBranch {
  bank: string;
  /** The branch's full name. */
  lname: string;
  /** Its number for transfers between banks. */
  bankCode: string;
}

const BANKS = Object.entries({
  102: '中国工商银行',
  103: '中国农业银行',
  104: '中国银行',
  105: '中国建设银行',
  301: '交通银行',
});

const { cities, districts } = regionTable();

/** Every bank has a branch in every district. */
export function branchesIn(cityName: string | undefined): BankBranch[] {
  const city = Object.values(cities)
    .flatMap(list => list ?? [])
    .find(({ name }) => name === cityName);
  return (districts[city?.code ?? ''] ?? []).flatMap(({ code, name }) =>
    BANKS.map(([number, bank]) => ({
      bank,
      lname: `${bank}${cityName}${name.slice(0, -1)}支行`,
      bankCode: `${number}${code}018`,
    })),
  );
}
