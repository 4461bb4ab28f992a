import {
  type ASTNode,
  type GraphQLSchema,
  getNamedType,
  isObjectType,
  Kind,
  type SelectionSetNode,
  TypeInfo,
  visit,
  visitWithTypeInfo,
} from 'graphql';

/**
 * What the cache answers may be asked for without saying what of it, and is then read whole.
 * For its types everything in it is written out.
 */
export function spellOutWholeFields<Node extends ASTNode>(node: Node, schema: GraphQLSchema): Node {
  const types = new TypeInfo(schema);
  return visit(
    node,
    visitWithTypeInfo(types, {
      [Kind.FIELD]: (field) => {
        const isClient = field.directives?.some(({ name }) => name.value === 'client');
        if (!isClient || field.selectionSet) return undefined;
        return { ...field, selectionSet: everythingIn(types.getType()) };
      },
    }),
  );
}

function everythingIn(type: ReturnType<TypeInfo['getType']>): SelectionSetNode | undefined {
  const named = getNamedType(type);
  if (!isObjectType(named)) return undefined;
  const selections = Object.values(named.getFields()).map((field) => ({
    kind: Kind.FIELD as const,
    name: { kind: Kind.NAME as const, value: field.name },
    selectionSet: everythingIn(field.type),
  }));
  return { kind: Kind.SELECTION_SET, selections };
}
