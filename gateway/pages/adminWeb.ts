import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AdminPage, PageParams } from '../AdminPage';
import { areas } from '../areas/areas';
import { Html, html, htmlPage } from './html';
import type { Page, PageCall } from './pages';

const scriptText = (name: string) => new Html(readFileSync(join(__dirname, 'scripts', name), 'utf8'));

/** Lets a page talk with the app, and with nobody else who may show it. */
export const webViewScript = ({ request, origin }: PageCall) =>
  html`<script data-app="${request.appOrigin ?? origin}">
    ${scriptText('webView.js')};
  </script>`;

const unknownPage: AdminPage = {
  title: '运营后台',
  show: () => html`<section><p>这里显示运营后台的对应页面。</p></section>`,
};

/** What the parts of the path stand for, if it has the form of the pattern: /store/detail/:id */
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

function findAdminPage(path: string): { page: AdminPage; inPath: PageParams } {
  for (const [pattern, page] of areas.flatMap(area => Object.entries(area.pages ?? {}))) {
    const inPath = matchPath(pattern, path);
    if (inPath) return { page, inPath };
  }
  return { page: unknownPage, inPath: {} };
}

interface Asked {
  params: PageParams;
  /** A form that was sent, or the type of a message from the app; without either the page asks what to show. */
  form?: object;
  heard?: string;
}

/**
 * The admin web site. A browser gets the frame of a page, which then asks, with the login that the app gave it, what
 * this user sees there.
 */
export const adminWeb: Page = pageCall => {
  const { model, request, origin } = pageCall;
  const { page, inPath } = findAdminPage(request.path.replace('/native', ''));
  if (request.method === 'GET') return frame(page.title, pageCall);

  const { authorization = '' } = request.headers;
  const call = { model, user: model.logins.userOf(authorization), authorization, origin };
  const { params, form, heard } = request.body as Asked;
  const all = { ...params, ...request.query, ...inPath };
  const { hears = {} } = page;
  const answer = () => {
    if (heard) return Object.hasOwn(hears, heard) ? hears[heard]?.(call, all) : [];
    return form ? page.save?.(call, form as never, all) : page.show(call, all);
  };
  const data = answer();
  return { status: 200, body: { success: true, data: data instanceof Html ? data.text : data } };
};

const frame = (title: string, call: PageCall) =>
  htmlPage(
    title,
    html`<p role="alert"></p>
      <main></main>
      ${webViewScript(call)}
      <script>
        ${scriptText('adminPage.js')};
      </script>`,
    html`<header hidden>
      <button type="button" aria-label="返回" data-requests="${JSON.stringify([['back']])}">‹</button>
      <h1>${title}</h1>
    </header>`,
  );
