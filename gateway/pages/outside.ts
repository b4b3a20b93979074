import { areas } from '../areas/areas';
import type { OutsideAction } from '../Area';
import type { GatewayReply } from '../createGateway';
import type { Model } from '../model/createModel';
import { Refusal, refuse } from '../refuse';
import { Html, html, htmlPage } from './html';
import type { Page } from './pages';

/** Runs the action with that label, for a person outside the app: `runOutsideAction(model, '让登录过期', '1001')`. */
export function runOutsideAction(model: Model, label: string, choice = ''): void {
  const action = areas.flatMap(area => area.outside ?? []).find(one => one.label === label);
  if (!action) refuse(`没有这个操作：${label}`);
  // A page that was loaded earlier may offer choices that are no longer possible.
  const isOffered = action.choices?.(model).some(({ value }) => value === choice) ?? true;
  if (!isOffered) refuse('情况已有变化，请重新选择');
  action.run(model, choice);
}

function button({ label, choices }: OutsideAction, model: Model) {
  const options = choices?.(model);
  return html`<form method="post">
    ${
      options &&
      html`<select name="choice">
        ${options.map(one => html`<option value="${one.value}">${one.label}</option>`)}
      </select>`
    }
    <button name="action" value="${label}" ${options?.length === 0 ? 'disabled' : ''}>${label}</button>
  </form>`;
}

/** The result of the last action of each gateway. The page shows it once. */
const outcomes = new WeakMap<Model, Html>();

/** Runs an action, then redirects to the page, so that reloading it doesn't repeat the action. */
function handlePress(model: Model, action: string, choice?: string): GatewayReply {
  try {
    runOutsideAction(model, action, choice);
    outcomes.set(model, html`<p class="done">已完成：${action}</p>`);
  } catch (failure) {
    if (!(failure instanceof Refusal)) throw failure;
    outcomes.set(model, html`<p role="alert">${failure.desc}</p>`);
  }
  return { status: 303, headers: { location: '/outside' }, body: '' };
}

/** The result pushes the buttons down. They ignore presses for a moment, so that a double tap hits no other one. */
const STYLE = new Html(
  '<style>section { animation: settle .5s } @keyframes settle { from, to { pointer-events: none } }</style>',
);

/** The page /outside: a button for each action of people outside the app. */
export const outside: Page = ({ model, request }) => {
  const { action, choice } = (request.body ?? {}) as { action?: string; choice?: string };
  if (action) return handlePress(model, action, choice);
  const outcome = outcomes.get(model);
  outcomes.delete(model);
  const sections = areas.filter(area => area.outside);
  const reply = htmlPage(
    '应用之外',
    html`${STYLE} ${outcome}
    ${sections.map(
      area =>
        html`<section>
          <h2>${area.title}</h2>
          ${area.outside?.map(one => button(one, model))}
        </section>`,
    )}`,
  );
  // Without a cache, going back shows the choices that are possible now.
  return { ...reply, headers: { ...reply.headers, 'cache-control': 'no-store' } };
};
