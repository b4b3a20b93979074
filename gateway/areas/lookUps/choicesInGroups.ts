type Choice<Name extends string> = { id: string; children?: Choice<Name>[] } & Record<Name, string>;

/** What is chosen in two steps. Each list has a name of its own for the texts. */
export function choicesInGroups<Name extends string>(
  name: Name,
  groups: [id: string, text: string, within?: Record<string, string>][],
): Choice<Name>[] {
  const choice = (id: string, text: string, more?: object) => ({ id, [name]: text, ...more }) as Choice<Name>;
  return groups.map(([id, text, within]) =>
    choice(id, text, within && { children: Object.entries(within).map(entry => choice(...entry)) }),
  );
}
