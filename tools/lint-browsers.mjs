// A lint rule against functions and CSS that the oldest browsers in package.json don't have. TypeScript doesn't report
// them: it knows only the functions of the newest browsers. A call with `?.` is allowed, because it expects that the
// function may be missing.
import data from '@mdn/browser-compat-data' with { type: 'json' };
import { lacking, lackingInCss } from './browser-support.mjs';

const LOOK_BEHIND = /\(\?<[=!]/;
const lookBehind = lacking(data.javascript.regular_expressions.lookbehind_assertion).join(', ');

/** The oldest browsers that lack the declared function or property. */
function withoutIt({ name, parent }) {
  const { api } = data;
  const own = name.text;
  if (!parent.members) return lacking(api[own]);
  if (!parent.name) return lacking(api[parent.parent.name?.text]?.[`${own}_static`]);
  // In a browser without the whole interface, no code ever has such an object.
  const kind = api[parent.name.text];
  const unknown = lacking(kind);
  return lacking(kind?.[own] ?? api[own]).filter((browser) => !unknown.includes(browser));
}

const isAskedFor = (node) => Boolean(node?.optional || (node?.object && isAskedFor(node.object)));

export const browsers = {
  meta: { type: 'problem', schema: [], messages: { missing: '{{what}} is missing in {{where}}.' } },
  create(context) {
    const { program, esTreeNodeToTSNodeMap } = context.sourceCode.parserServices;
    const checker = program.getTypeChecker();

    const checkUse = (node) => {
      if (isAskedFor(node) || isAskedFor(node.parent)) return;
      const used = node.property ?? node;
      if (used.type !== 'Identifier' || node.computed) return;
      const declared = checker
        .getSymbolAtLocation(esTreeNodeToTSNodeMap.get(used))
        ?.declarations?.find((found) => /\/lib\.dom[.\w]*\.d\.ts$/.test(found.getSourceFile().fileName));
      const where = declared?.name ? withoutIt(declared).join(', ') : '';
      if (where)
        context.report({ node, messageId: 'missing', data: { what: context.sourceCode.getText(node), where } });
    };
    const checkText = (node, text) => {
      if (lookBehind && LOOK_BEHIND.test(text))
        context.report({ node, messageId: 'missing', data: { what: 'A look-behind', where: lookBehind } });
    };
    /** A style sheet that the code adds to the page. Values that are filled in don't matter here. */
    const checkStyles = (node) => {
      const text = node.quasis.map(({ value }) => value.cooked).join('0');
      for (const [what, where] of lackingInCss(text))
        context.report({ node, messageId: 'missing', data: { what, where } });
    };
    return {
      'CallExpression > .callee': checkUse,
      'NewExpression > .callee': checkUse,
      'MemberExpression > .object': checkUse,
      Literal: (node) => checkText(node, node.raw),
      TemplateLiteral: checkStyles,
      TemplateElement: (node) => checkText(node, node.value.raw),
    };
  },
};
