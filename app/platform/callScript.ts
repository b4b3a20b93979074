/** A text as JavaScript source, whatever it holds. Old engines end a line at two characters that JSON allows. */
const quote = (text: string) =>
  JSON.stringify(text).replace(/[\u2028\u2029]/g, end => `\\u${end.charCodeAt(0).toString(16)}`);

/** A page may have led to another one since the app last looked, so the script itself looks where it runs. */
const at = (origin: string) => `location.origin === ${quote(origin)}`;

/**
 * The script that calls a page's global function, if it has one; given an origin, only on a page of that origin.
 * Values travel as JSON, never as source.
 */
export function callScript(name: string, value?: unknown, origin?: string): string {
  const json = JSON.stringify(value) as string | undefined;
  const argument = json === undefined ? '' : `JSON.parse(${quote(json)})`;
  const may = origin === undefined ? '' : `${at(origin)} && `;
  return `${may}typeof window[${quote(name)}] === 'function' && window[${quote(name)}](${argument}); true;`;
}

/** The script that leads a page on. Any frame in it may ask for that, so code is no address. */
export const redirectScript = (address: string): string =>
  /^\s*javascript:/i.test(address) ? '' : `location.href = ${quote(address)}; true;`;

/** What a page of that origin finds in its local storage when its own scripts start. */
export interface PageSeed {
  origin: string;
  /** Those that are null go. */
  items: Record<string, string | null>;
}

export const seedScript = ({ origin, items }: PageSeed): string =>
  `if (${at(origin)}) {${Object.entries(items)
    .map(([key, text]) =>
      text === null
        ? `localStorage.removeItem(${quote(key)});`
        : `localStorage.setItem(${quote(key)}, ${quote(text)});`,
    )
    .join('')}} true;`;
