/** The letters that Chinese syllables begin with, each with the first character under it. */
const FIRST_CHARACTERS = '阿八嚓哒妸发旮哈讥咔垃妈拏噢妑七呥仨他穵夕丫帀';
const INITIALS = 'ABCDEFGHJKLMNOPQRSTWXYZ';

export const byPinyin = new Intl.Collator('zh-CN-u-co-pinyin').compare;

/** Characters whose reading in names is not the usual one. */
const READINGS: Record<string, string> = { 厦: 'X', 长: 'C', 重: 'C' };

/** The letter under which an index has the name; "#" for one that begins with no letter at all. */
export function letterOf(name: string): string {
  const first = name.charAt(0).toUpperCase();
  if (first < '一') return /[A-Z]/.test(first) ? first : '#';
  const next = [...FIRST_CHARACTERS].findIndex(character => byPinyin(character, first) > 0);
  return READINGS[first] ?? INITIALS.at(next < 0 ? -1 : next - 1) ?? '#';
}

/** The groups of a lettered list, those without rows included. */
export const byLetter = <Row>(rows: Row[], nameOf: (row: Row) => string) =>
  [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ#'].map(title => ({
    title,
    data: rows.filter(row => letterOf(nameOf(row)) === title).sort((a, b) => byPinyin(nameOf(a), nameOf(b))),
  }));
