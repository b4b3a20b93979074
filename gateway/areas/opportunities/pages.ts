import { INVOICE_TYPE, LEASING_MODEL, TAXPAYER_TYPE } from '@/config/enums/leaseEnums';
import type { AdminPage } from '../../AdminPage';
import { html } from '../../pages/html';
import { estimateOf } from './estimateOf';
import { ratesFor } from './taxRateTable';

export const profitEstimate: AdminPage = {
  title: '利润测算结果',
  show(call, { id }: { id?: string }) {
    const { clientRentalIncome, tenantRentalExpend, profit } = estimateOf(
      call,
      call.model.opportunities.get(id),
    );
    return html`<section>
      <p>客户租金及费用：${clientRentalIncome.toFixed(2)}元</p>
      <p>商户租金：${tenantRentalExpend.toFixed(2)}元</p>
      <p>预计利润：${profit.toFixed(2)}元</p>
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
            const rates = Object.values(LEASING_MODEL).map(
              leasing => leasing.label + ratesFor(value, leasing.value, invoice.value).join('或'),
            );
            return html`<p>${invoice.label}：${rates.join('，')}</p>`;
          })}
        </section>`,
    )}`,
};
