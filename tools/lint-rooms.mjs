/*
 * Reports imports that go against the order of the folders in `src`. The linted file and the
 * imported one are both turned into paths below `src`, and their first folders are compared by
 * position in one list. The remaining folders then decide about examples and the insides of other
 * features. Each import gets one report at most.
 */
import { dirname, relative, resolve, sep } from 'node:path';

const ROOMS = ['platform', 'core', 'theme', 'components', 'features', 'shell']; // imports run from right to left

export const rooms = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      upwards:
        '"{{from}}" may not import "{{to}}": imports run downwards only. Emit an event or take a function instead.',
      examples: 'Examples are for the tests in phones/. Imported, they would be part of the app.',
      inside: 'Another feature is used through its index only: "@/features/{{feature}}".',
    },
  },
  create(context) {
    const src = resolve(context.cwd, 'src');
    const here = relative(src, context.filename).split(sep);
    const level = ROOMS.indexOf(here[0]);
    const check = (node) => {
      const name = node.source?.value;
      // Packages, exports without a source, computed imports and files outside the listed folders
      // are left alone.
      if (level < 0 || typeof name !== 'string' || !/^(@\/|\.)/.test(name)) return;
      const file = name.startsWith('@/') ? resolve(src, name.slice(2)) : resolve(dirname(context.filename), name);
      const there = relative(src, file).split(sep);
      const to = ROOMS.indexOf(there[0]);
      if (to > level) context.report({ node, messageId: 'upwards', data: { from: here[0], to: there[0] } });
      else if (/^(shell|features,\w+),examples$/.test(there.join())) context.report({ node, messageId: 'examples' });
      else if (to === level && there[1] !== here[1] && /^features,\w+,(?!index$)/.test(there.join()))
        context.report({ node, messageId: 'inside', data: { feature: there[1] } });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};
