import { users } from '../areas/people/users';
import { webViewScript } from './adminWeb';
import { Html, html, htmlPage } from './html';
import type { Page } from './pages';

/** The messages that the CRM can send to the app, each with its button. */
const messages: [label: string, action: string, data: object][] = [
  ['新建商机', 'createBusiness', {}],
  ['返回', 'goBack', {}],
];

/** Inside a frame, `history.back()` would go back in the browser app's own history, and leave the app. */
const script = new Html(
  '<script>window.nativeGoBack = () => { if (window.parent === window) history.back(); };</script>',
);

/** Simulates the external CRM service, which the app shows in a tab of its own. */
export const crm: Page = call => {
  const user = users.find(({ id }) => id === call.request.query.userId);
  return htmlPage(
    '客户关系管理',
    html`<section>
        <p>${user ? `${user.realName}，您好！` : '正在登录…'}</p>
        ${messages.map(([label, action, data]) => {
          const message = JSON.stringify({ action, data });
          return html`<form>
            <button type="button" value="${message}" onclick="ReactNativeWebView.postMessage(value)">
              ${label}
            </button>
          </form>`;
        })}
      </section>
      ${webViewScript(call)} ${script}`,
  );
};
