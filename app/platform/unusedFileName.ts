/** Numbers files of the same name, so that none overwrites another: 合同.pdf, 合同(1).pdf … */
export async function unusedFileName(
  fileName: string,
  isTaken: (name: string) => Promise<boolean>,
): Promise<string> {
  const [, name = '', ending = ''] = /^(.+?)(\.\w+)?$/s.exec(fileName) ?? [];
  let free = fileName;
  for (let copy = 1; await isTaken(free); copy++) free = `${name}(${copy})${ending}`;
  return free;
}
