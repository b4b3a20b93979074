/** Turns any text into a JavaScript literal. Old engines treat two characters that JSON allows as line breaks. */
const quote = (text: string) =>
  JSON.stringify(text).replace(/[\u2028\u2029]/g, end => `\\u${end.charCodeAt(0).toString(16)}`);

/** The page may have navigated elsewhere since the app last checked, so the script itself checks where it runs. */
const at = (origin: string) => `location.origin === ${quote(origin)}`;

/**
 * Returns the script that calls a global function of a page, if the page has it. Given an origin, it only runs on pages
 * of that origin. Values are passed as JSON, never as code.
 */
export function callScript(name: string, value?: unknown, origin?: string): string {
  const json = JSON.stringify(value) as string | undefined;
  const argument = json === undefined ? '' : `JSON.parse(${quote(json)})`;
  const may = origin === undefined ? '' : `${at(origin)} && `;
  return `${may}typeof window[${quote(name)}] === 'function' && window[${quote(name)}](${argument}); true;`;
}

/** Returns the script that sends a page to an address. Any frame in it may request this, so code isn't accepted. */
export const redirectScript = (address: string): string =>
  /^\s*javascript:/i.test(address) ? '' : `location.href = ${quote(address)}; true;`;

/** Items that are put into the page's local storage before its own scripts run, if it is of this origin. */
export interface PageSeed {
  origin: string;
  /** Items that are null are removed. */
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
