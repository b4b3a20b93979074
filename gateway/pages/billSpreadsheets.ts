import { Authority } from '@/stores/Authority';
import type { Side } from '../areas/bills/Bill';
import { billOf } from '../areas/bills/billOf';
import { FEES, totalOf } from '../areas/bills/money';
import { requirePermission } from '../refuse';
import type { Page } from './pages';
import { spreadsheetOf } from './spreadsheet';

/** The fees of a bill as a spreadsheet. */
const billSpreadsheet =
  (side: Side): Page =>
  ({ model, request, origin }) => {
    const { authorization = '' } = request.headers;
    const user = model.logins.userOf(authorization);
    requirePermission(user, Authority.billCenter.exportDetailExcel);
    const bill = billOf({ model, user, authorization, origin }, side, request.query.billId);
    const fees = Object.entries(FEES).map(([fee, name]) => [name, bill.fees[fee as keyof typeof FEES]]);
    return {
      status: 200,
      headers: { 'content-type': 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet' },
      body: spreadsheetOf([['账单编号', `ZD${bill.id}`], ...fees, ['总费用', totalOf(bill)]]),
    };
  };

export const billSpreadsheets: Record<string, Page> = {
  '/api/billing/v1/crmapp/bill/customer/export': billSpreadsheet('customer'),
  '/api/billing/v1/crmapp/bill/merchant/export': billSpreadsheet('merchant'),
};
