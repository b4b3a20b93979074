type Choice<Name extends string> = { id: string; children?: Choice<Name>[] } & Record<Name, string>;

/** Choices on two levels. `name` is the field that has the text, which differs between lists. */
export function choicesInGroups<Name extends string>(
  name: Name,
  groups: [id: string, text: string, within?: Record<string, string>][],
): Choice<Name>[] {
  const choice = (id: string, text: string, more?: object) => ({ id, [name]: text, ...more }) as Choice<Name>;
  return groups.map(([id, text, within]) =>
    choice(id, text, within && { children: Object.entries(within).map(entry => choice(...entry)) }),
  );
}
