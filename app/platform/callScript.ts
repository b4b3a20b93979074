/** A text as JavaScript source, whatever it holds. Old engines end a line at two characters that JSON allows. */
const quote = (text: string) =>
  JSON.stringify(text).replace(/[\u2028\u2029]/g, end => `\\u${end.charCodeAt(0).toString(16)}`);

/** The script that calls a page's global function, if it has one. Values travel as JSON, never as source. */
export function callScript(name: string, value?: unknown): string {
  const json = JSON.stringify(value) as string | undefined;
  const argument = json === undefined ? '' : `JSON.parse(${quote(json)})`;
  return `typeof window[${quote(name)}] === 'function' && window[${quote(name)}](${argument}); true;`;
}
