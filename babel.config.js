const { readdirSync } = require('node:fs');
const { dirname, join } = require('node:path');

const GROUPS = ['array', 'error', 'function', 'math', 'object', 'predicate', 'promise', 'string'];
const toolkit = dirname(require.resolve('es-toolkit'));
const groupOf = Object.fromEntries(
  GROUPS.flatMap(group => readdirSync(join(toolkit, group)).map(file => [file.replace('.mjs', ''), group])),
);

/** Makes `import { pick } from 'es-toolkit'` load only `pick`. The package's index would load all of it at once. */
const takeSingleFunctions = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers } = path.node;
      if (source.value !== 'es-toolkit') return;
      const imports = specifiers.map(specifier => {
        const { name } = specifier.imported;
        return types.importDeclaration(
          [specifier],
          types.stringLiteral(`es-toolkit/${groupOf[name]}/${name}`),
        );
      });
      path.replaceWithMultiple(imports);
    },
  },
});

module.exports = api => {
  const test = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits the app at each import(), but Jest runs it as one program.
    plugins: test ? ['@babel/plugin-transform-dynamic-import'] : [takeSingleFunctions],
  };
};
