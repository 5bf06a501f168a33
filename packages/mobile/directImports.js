const {existsSync, readdirSync, readFileSync} = require('node:fs');
const {dirname, join, relative} = require('node:path');

const packages = join(__dirname, '..');

/** The file that defines each name of a shared package, by the package and the name. */
function findDefinitions() {
  const found = {};
  for (const folder of readdirSync(packages)) {
    const index = join(packages, folder, 'src/index.ts');
    if (folder === 'mobile' || !existsSync(index)) continue;
    const names = {};
    for (const [, module] of readFileSync(index, 'utf8').matchAll(/^export \* from '(.+)';/gm)) {
      const file = join(dirname(index), module);
      const text = readFileSync(`${file}.ts`, 'utf8');
      for (const [, name] of text.matchAll(/^export (?:async function|const|function|class|enum) (\w+)/gm))
        names[name] = file;
    }
    found[`@kelvo/${folder}`] = names;
  }
  return found;
}

const definitions = findDefinitions();

/**
 * A Babel plugin that imports each name of a shared package from the file that defines it. The package's index would
 * bring to the browser's first screen whatever any other screen needs of the package, calendars included.
 */
const directImports = ({types: t}) => ({
  visitor: {
    ImportDeclaration(path, {filename}) {
      const names = definitions[path.node.source.value];
      if (!names || path.node.importKind === 'type') return;
      const isKnown = ({type, importKind, imported}) =>
        type === 'ImportSpecifier' && importKind !== 'type' && Object.hasOwn(names, imported.name);
      const direct = path.node.specifiers.filter(isKnown);
      if (!direct.length) return;
      const rest = path.node.specifiers.filter(specifier => !isKnown(specifier));
      path.replaceWithMultiple([
        ...direct.map(specifier => {
          const file = relative(dirname(filename), names[specifier.imported.name]);
          return t.importDeclaration([specifier], t.stringLiteral(file.startsWith('.') ? file : `./${file}`));
        }),
        ...(rest.length ? [t.importDeclaration(rest, path.node.source)] : []),
      ]);
    },
  },
});

module.exports = {definitions, directImports};
