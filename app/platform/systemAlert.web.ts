import type { SystemAlert } from './systemAlert';

const STYLES = {
  cover:
    'position:fixed;inset:0;z-index:9999;display:flex;align-items:center;justify-content:center;background:rgba(0,0,0,.4)',
  box: 'width:280px;max-height:80vh;overflow:auto;border-radius:12px;background:#fff;color:#333;text-align:center;font:14px/1.5 system-ui,sans-serif',
  title: 'padding:20px 20px 0;font-size:16px;font-weight:600',
  text: 'padding:8px 20px 0;white-space:pre-line',
  buttons: 'display:flex;flex-wrap:wrap;margin-top:20px;border-top:1px solid #eee',
  button:
    'flex:1 0 50%;height:48px;border:0;border-bottom:1px solid #eee;background:none;color:#1677ff;font:inherit;font-size:16px;cursor:pointer',
};

function add(parent: Element, tag: string, style: keyof typeof STYLES, text = ''): HTMLElement {
  const element = document.createElement(tag);
  element.style.cssText = STYLES[style];
  element.textContent = text;
  return parent.appendChild(element);
}

/** A page's own alert stops all its timers, so this one is drawn. */
export const systemAlert: SystemAlert = (title, text, buttons = ['确定']) =>
  new Promise(resolve => {
    const cover = add(document.body, 'div', 'cover');
    const box = add(cover, 'div', 'box');
    box.setAttribute('role', 'alertdialog');
    box.setAttribute('aria-label', title || text || '');
    if (title) add(box, 'div', 'title', title);
    if (text) add(box, 'div', title ? 'text' : 'title', text);
    const row = add(box, 'div', 'buttons');
    // A long press that opened this still ends in a click, on whatever now lies under the finger.
    let pressed = false;
    cover.onpointerdown = () => (pressed = true);
    for (const label of buttons) {
      add(row, 'button', 'button', label).onclick = ({ detail }) => {
        if (detail > 0 && !pressed) return;
        cover.remove();
        resolve(label);
      };
    }
    row.querySelector('button')?.focus();
  });
