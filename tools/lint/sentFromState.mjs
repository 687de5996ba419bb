const STATE = /^(useState|usePersistedState|useAppSelector|useTodayDefaults|useDay)$|Branch$/;

/** Names in a node's own code, by the variable that they refer to. */
function* referencesIn(scope) {
  for (const { resolved, identifier } of scope.references) if (resolved) yield [resolved, identifier];
  for (const inner of scope.childScopes) yield* referencesIn(inner);
}

const isInside = (inner, outer) => inner.range[0] >= outer.range[0] && inner.range[1] <= outer.range[1];

/**
 * Finds state beside a form that decides how the form is sent. It isn't part of the draft, so a restored form would be
 * sent with what is chosen by then. What identifies the draft, in `about`, is fine.
 */
export const sentFromState = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { outside: '`{{name}}` isn’t part of the draft: keep it in the form, or in `about`.' },
  },
  create: ({ report, sourceCode: { scopeManager } }) => ({
    "CallExpression[callee.name='useForm'] > ObjectExpression > Property[key.name=/^(send|validate)$/]"(
      sent,
    ) {
      const scope = scopeManager.acquire(sent.value);
      if (!scope) return;
      const about = sent.parent.properties.find(({ key }) => key?.name === 'about');
      for (const [variable, node] of referencesIn(scope)) {
        const [{ type, name, node: declared } = {}] = variable.defs;
        if (type !== 'Variable' || isInside(name, sent) || !STATE.test(declared.init?.callee?.name)) continue;
        // Functions that set state are no state.
        if (declared.id.type === 'ArrayPattern' && declared.id.elements[0] !== name) continue;
        if (about && variable.references.some(({ identifier }) => isInside(identifier, about))) continue;
        report({ node, messageId: 'outside', data: { name: node.name } });
      }
    },
  }),
};
