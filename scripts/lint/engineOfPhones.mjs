const LACKING = /^(toSorted|toReversed|toSpliced|groupBy|fromAsync|PluralRules)$/;

/** Whether it is one of the methods that iterators have got in 2025: `map.values().filter(…)`. */
function isOfIterator(symbol) {
  const [declaration] = symbol?.declarations ?? [];
  return declaration?.parent.name?.text === 'IteratorObject';
}

/** Keeps to what phones can run. TypeScript, Node and browsers know more of JavaScript than the phones' own engine. */
export const engineOfPhones = {
  create(context) {
    const { getSymbolAtLocation } = context.sourceCode.parserServices;
    return {
      'MemberExpression[computed=false]'({ property }) {
        if (!LACKING.test(property.name) && !isOfIterator(getSymbolAtLocation(property))) return;
        const message = `The JavaScript engine of phones has no "${property.name}" here: the app would fail there, though all checks pass. Copy into an array first, or take es-toolkit's.`;
        context.report({ node: property, message });
      },
    };
  },
};
