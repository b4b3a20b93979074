import { html, htmlPage } from './html';
import type { Page } from './pages';

/** Stands in for the operator's admin web site, whose pages the app opens in web views. */
export const adminWeb: Page = ({ request }) =>
  htmlPage(
    '运营后台',
    html`<section>
      <h2>${request.path.replace('/native', '')}</h2>
      <p>这里显示运营后台的对应页面。</p>
    </section>`,
  );
