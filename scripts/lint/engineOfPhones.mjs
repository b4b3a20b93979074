const LACKING = /^(toSorted|toReversed|toSpliced|groupBy|fromAsync|PluralRules)$/;

/** Whether this is one of the methods that iterators have only had since 2025: `map.values().filter(…)`. */
function isOfIterator(symbol) {
  const [declaration] = symbol?.declarations ?? [];
  return declaration?.parent.name?.text === 'IteratorObject';
}

/** Reports methods that the phones' JavaScript engine lacks. TypeScript, Node and browsers support them. */
export const engineOfPhones = {
  create(context) {
    const { getSymbolAtLocation } = context.sourceCode.parserServices;
    return {
      'MemberExpression[computed=false]'({ property }) {
        if (!LACKING.test(property.name) && !isOfIterator(getSymbolAtLocation(property))) return;
        const message = `The JavaScript engine of phones doesn't support "${property.name}" here: the app would fail there, even if all checks pass. Copy the values into an array first, or use es-toolkit.`;
        context.report({ node: property, message });
      },
    };
  },
};
