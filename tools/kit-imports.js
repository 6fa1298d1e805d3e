// Screens take what they need of the kit from its index, by name. As written, each would draw in the whole kit;
// so every name is imported from the file behind it.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const INDEX = join(__dirname, '../src/components/index.ts');

/** From the kit's index: the public name → its file and its name there. */
exports.readIndex = () => {
  const text = readFileSync(INDEX, 'utf8');
  const names = new Map();
  for (const [, list, file] of text.matchAll(/export \{([^}]+)\} from '\.\/([^']+)'/g)) {
    for (const entry of list.split(',').map((part) => part.trim())) {
      if (!entry || entry.startsWith('type ')) continue;
      const [own, name = own] = entry.split(' as ');
      names.set(name, { own, file: `@/components/${file}` });
    }
  }
  return names;
};

exports.kitImports = ({ types: t }) => {
  const names = exports.readIndex();
  return {
    visitor: {
      ImportDeclaration(path) {
        const { source, specifiers, importKind } = path.node;
        if (source.value !== '@/components' || importKind === 'type') return;
        path.replaceWithMultiple(
          specifiers
            .filter((specifier) => specifier.importKind !== 'type')
            .map((specifier) => {
              const found = t.isImportSpecifier(specifier) && names.get(specifier.imported.name);
              if (!found) throw path.buildCodeFrameError('The kit has no such name: see src/components/index.ts.');
              return t.importDeclaration(
                [t.importSpecifier(specifier.local, t.identifier(found.own))],
                t.stringLiteral(found.file),
              );
            }),
        );
      },
    },
  };
};
