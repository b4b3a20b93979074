import { sumBy } from 'es-toolkit';
import { INVOICE_TYPE, LEASING_MODEL, TAXPAYER_TYPE } from '@/config/enums/leaseEnums';
import { tentativeTotal } from '@/modules/business/pages/opportunities/editor/tentativeTotal';
import { taxRateOptions } from '@/modules/business/pages/opportunities/editor/taxRates';
import type { AdminPage } from '../../AdminPage';
import { where } from '../../lists';
import { html } from '../../pages/html';
import { taxRateTable } from './taxRateTable';

/** What the customer's rents leave after those of the merchants. */
export const profitEstimate: AdminPage = {
  title: '利润测算结果',
  show({ model }, { id }: { id?: string }) {
    const { devices, costs } = model.opportunities.get(id);
    const sublets = where(model.subletOrders.all, { opportunityId: id });
    const income = tentativeTotal(devices, costs);
    const expense = sumBy(sublets, sublet => tentativeTotal(sublet.devices, []));
    return html`<section>
      <p>客户租金及费用：${income.toFixed(2)}元</p>
      <p>商户租金：${expense.toFixed(2)}元</p>
      <p>预计利润：${(income - expense).toFixed(2)}元</p>
    </section>`;
  },
};

export const taxRules: AdminPage = {
  title: '税率规则',
  show: () =>
    html`${Object.values(TAXPAYER_TYPE).map(
      ({ label, value }) =>
        html`<section>
          <h2>${label}</h2>
          ${Object.values(INVOICE_TYPE).map(invoice => {
            const rates = Object.values(LEASING_MODEL).map(leasing => {
              const who = { taxpayerQualificationType: value, invoiceType: invoice.value };
              const options = taxRateOptions(taxRateTable, who, leasing.value) ?? [];
              return `${leasing.label}${options.map(({ label: rate }) => rate).join('或')}`;
            });
            return html`<p>${invoice.label}：${rates.join('，')}</p>`;
          })}
        </section>`,
    )}`,
};
