/** For each letter of INITIALS, the first Chinese character whose pinyin begins with it. */
const FIRST_CHARACTERS = '阿八嚓哒妸发旮哈讥咔垃妈拏噢妑七呥仨他穵夕丫帀';
const INITIALS = 'ABCDEFGHJKLMNOPQRSTWXYZ';

export const byPinyin = new Intl.Collator('zh-CN-u-co-pinyin').compare;

/** Characters that are pronounced differently in names than elsewhere. */
const READINGS: Record<string, string> = { 厦: 'X', 长: 'C', 重: 'C' };

/** The letter for a name in an alphabetical index. "#" if it begins with neither a letter nor a Chinese character. */
export function letterOf(name: string): string {
  const first = name.charAt(0).toUpperCase();
  if (first < '一') return /[A-Z]/.test(first) ? first : '#';
  const next = [...FIRST_CHARACTERS].findIndex(character => byPinyin(character, first) > 0);
  return READINGS[first] ?? INITIALS.at(next < 0 ? -1 : next - 1) ?? '#';
}

/** The rows grouped by initial letter, including letters without rows. */
export const byLetter = <Row>(rows: Row[], nameOf: (row: Row) => string) =>
  [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ#'].map(title => ({
    title,
    data: rows.filter(row => letterOf(nameOf(row)) === title).sort((a, b) => byPinyin(nameOf(a), nameOf(b))),
  }));
