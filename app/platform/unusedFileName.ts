/** 合同.pdf, 合同(1).pdf … Documents share names, and none may take another one's place. */
export async function unusedFileName(
  fileName: string,
  isTaken: (name: string) => Promise<boolean>,
): Promise<string> {
  const [, name = '', ending = ''] = /^(.+?)(\.\w+)?$/s.exec(fileName) ?? [];
  let free = fileName;
  for (let copy = 1; await isTaken(free); copy++) free = `${name}(${copy})${ending}`;
  return free;
}
