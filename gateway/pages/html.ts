import { escape } from 'es-toolkit';
import type { GatewayReply } from '../createGateway';

/** Markup that is safe to insert as it is. The tag `html` escapes everything else. */
export class Html {
  constructor(readonly text: string) {}
}

type Piece = Html | string | undefined | Piece[];

const fill = (piece: Piece): string => {
  if (Array.isArray(piece)) return piece.map(fill).join('');
  return piece instanceof Html ? piece.text : escape(piece ?? '');
};

export const html = (parts: TemplateStringsArray, ...pieces: Piece[]) =>
  new Html(parts.map((part, index) => part + fill(pieces[index])).join(''));

const STYLE = `
  body { margin: 0 auto; padding: 20px 16px; max-width: 480px; background: #f5f6fa; color: #333; line-height: 1.7;
    font: 15px/1.7 -apple-system, "PingFang SC", "Noto Sans CJK SC", sans-serif }
  h1 { margin: 0 0 12px; font-size: 20px } h2 { margin: 0 0 8px; font-size: 16px }
  section { margin-bottom: 12px; padding: 14px 16px; border-radius: 10px; background: #fff }
  form { display: flex; gap: 8px; margin: 8px 0 } select { flex: 1; min-width: 0 }
  select, button { height: 42px; padding: 0 12px; border: 1px solid #ddd; border-radius: 8px; background: #fff; font: inherit }
  button { border: 0; border-radius: 21px; background: #d92500; color: #fff; cursor: pointer } button:only-of-type:first-child { flex: 1 }
  button:disabled { opacity: .4 } p { margin: 0 0 10px } .done { color: #00a870 }
  header { position: relative; margin: -20px -16px 12px; background: #fff; text-align: center }
  header h1 { margin: 0; padding: 0 48px; font-size: 16px; line-height: 46px }
  header button { position: absolute; left: 4px; padding: 0 12px; background: none; color: #333; font-size: 26px }
  [hidden] { display: none } [role=alert] { color: #d92500 } [role=alert]:empty { display: none } img { display: block; max-width: 100%; margin: 0 auto 12px }
  form:has(label) { display: block } form:has(label) button { width: 100% } label { display: block; margin-bottom: 10px }
  section > button { width: 100%; margin-bottom: 8px; border: 1px solid #ddd; background: #fff; color: #333 }
  input { width: 100%; height: 42px; padding: 0 12px; box-sizing: border-box; border: 1px solid #ddd; border-radius: 8px;
    font: inherit }`;

/** A complete page, laid out for phones. */
export const htmlPage = (title: string, content: Html, heading = html`<h1>${title}</h1>`): GatewayReply => ({
  status: 200,
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: html`<!doctype html>
    <html lang="zh-CN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        ${new Html(STYLE)}
      </style>
      ${heading} ${content}
    </html>`.text,
});
