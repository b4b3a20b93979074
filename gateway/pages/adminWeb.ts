import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AdminPage, PageParams } from '../AdminPage';
import { areas } from '../areas/areas';
import { Html, html, htmlPage } from './html';
import type { Page, PageCall } from './pages';

const scriptText = (name: string) => new Html(readFileSync(join(__dirname, 'scripts', name), 'utf8'));

/** Connects a page with the app. The page ignores messages from any other site that shows it in a frame. */
export const webViewScript = ({ request, origin }: PageCall) =>
  html`<script data-app="${request.appOrigin ?? origin}">
    ${scriptText('webView.js')};
  </script>`;

const unknownPage: AdminPage = {
  title: '运营后台',
  show: () => html`<section><p>这里显示运营后台的对应页面。</p></section>`,
};

/** The parameters in a path that matches a pattern such as /store/detail/:id. Undefined if it doesn't match. */
function matchPath(pattern: string, path: string): PageParams | undefined {
  const [wanted, given] = [pattern, path].map(text => text.split('/').filter(Boolean)) as [
    string[],
    string[],
  ];
  const fits = wanted.every((part, index) => (part.startsWith(':') ? given[index] : part === given[index]));
  if (!fits || wanted.length !== given.length) return undefined;
  return Object.fromEntries(
    wanted.flatMap((part, index) => (part.startsWith(':') ? [[part.slice(1), given[index]]] : [])),
  );
}

function findAdminPage(path: string): { page: AdminPage; pathParams: PageParams } {
  for (const [pattern, page] of areas.flatMap(area => Object.entries(area.pages ?? {}))) {
    const pathParams = matchPath(pattern, path);
    if (pathParams) return { page, pathParams };
  }
  return { page: unknownPage, pathParams: {} };
}

interface PagePost {
  params: PageParams;
  /** The submitted form. `messageType` is the type of a message from the app. With neither, the page loads its content. */
  form?: object;
  messageType?: string;
}

/**
 * The admin web site. GET returns an empty page, whose script then loads the content by POST. It sends the token that
 * the app has put into the page's local storage, so each user sees their own data.
 */
export const adminWeb: Page = pageCall => {
  const { model, request, origin } = pageCall;
  const { page, pathParams } = findAdminPage(request.path.replace('/native', ''));
  if (request.method === 'GET') return pageShell(page.title, pageCall);

  const { authorization = '' } = request.headers;
  const call = { model, user: model.logins.userOf(authorization), authorization, origin };
  const { params, form, messageType } = request.body as PagePost;
  const all = { ...params, ...request.query, ...pathParams };
  const { onMessage = {} } = page;
  const answer = () => {
    if (messageType) return Object.hasOwn(onMessage, messageType) ? onMessage[messageType]?.(call, all) : [];
    return form ? page.save?.(call, form as never, all) : page.show(call, all);
  };
  const data = answer();
  return { status: 200, body: { success: true, data: data instanceof Html ? data.text : data } };
};

const pageShell = (title: string, call: PageCall) =>
  htmlPage(
    title,
    html`<p role="alert"></p>
      <main></main>
      ${webViewScript(call)}
      <script>
        ${scriptText('adminPage.js')};
      </script>`,
    html`<header hidden>
      <button type="button" aria-label="返回" data-messages="${JSON.stringify([['back']])}">‹</button>
      <h1>${title}</h1>
    </header>`,
  );
