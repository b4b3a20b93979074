import { areas } from '../areas/areas';
import type { OutsideAction } from '../Area';
import type { Model } from '../model/createModel';
import { refuse } from '../refuse';
import { html, htmlPage } from './html';
import type { Page } from './pages';

/** Does what somebody outside the app would do: `act(model, '让登录过期', '1001')`. */
export function act(model: Model, label: string, choice = ''): void {
  const action = areas.flatMap(area => area.outside ?? []).find(one => one.label === label);
  if (!action) refuse(`没有这个操作：${label}`);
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

/** A page of buttons for what people outside the app do. */
export const outside: Page = ({ model, request }) => {
  const { action, choice } = (request.body ?? {}) as { action?: string; choice?: string };
  if (action) act(model, action, choice);
  const sections = areas.filter(area => area.outside);
  return htmlPage(
    '应用之外',
    html`${action && html`<p class="done">已完成：${action}</p>`}
    ${sections.map(
      area =>
        html`<section>
          <h2>${area.title}</h2>
          ${area.outside?.map(one => button(one, model))}
        </section>`,
    )}`,
  );
};
