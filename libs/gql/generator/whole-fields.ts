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
 * Adds all subfields to `@client` fields without a selection. The cache returns such fields as a
 * whole, but the types are generated from the selection.
 */
export function spellOutWholeFields<Node extends ASTNode>(node: Node, schema: GraphQLSchema): Node {
  const types = new TypeInfo(schema);
  return visit(
    node,
    visitWithTypeInfo(types, {
      [Kind.FIELD]: (field) => {
        const isClient = field.directives?.some(({ name }) => name.value === 'client');
        if (!isClient || field.selectionSet) return undefined;
        return { ...field, selectionSet: selectAllFields(types.getType()) };
      },
    }),
  );
}

function selectAllFields(type: ReturnType<TypeInfo['getType']>): SelectionSetNode | undefined {
  const named = getNamedType(type);
  if (!isObjectType(named)) return undefined;
  const selections = Object.values(named.getFields()).map((field) => ({
    kind: Kind.FIELD as const,
    name: { kind: Kind.NAME as const, value: field.name },
    selectionSet: selectAllFields(field.type),
  }));
  return { kind: Kind.SELECTION_SET, selections };
}
