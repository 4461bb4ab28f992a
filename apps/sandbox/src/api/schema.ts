import { buildSchema, type GraphQLField, type GraphQLSchema, isObjectType } from 'graphql';
import { fail } from './errors.ts';
import { makeOnce } from './made-once.ts';
import type { ApiContext, FindSignedIn, SignedIn, Subject } from './subject.ts';

type Field = GraphQLField<unknown, ApiContext>;

export function createApiSchema(
  definition: string,
  subjects: Subject[],
  findSignedIn: FindSignedIn,
): GraphQLSchema {
  const schema = buildSchema(definition);
  const roots = [schema.getQueryType(), schema.getMutationType()];
  const rootFields: Record<string, Field> = Object.assign(
    {},
    ...roots.map((root) => root?.getFields()),
  );
  for (const field of Object.values(rootFields)) {
    field.resolve = () => {
      const message = `not built yet: ${field.name}`;
      console.error(`${message}. Add it to one of the subjects in apps/sandbox/src/subjects.ts.`);
      return fail(501, message);
    };
  }
  for (const { open = {}, signedIn = {}, types = {} } of subjects) {
    for (const [name, operation] of Object.entries(open)) {
      requireField(rootFields, name).resolve = (_, args, context) =>
        operation(args as never, context);
    }
    for (const [name, operation] of Object.entries(signedIn)) {
      requireField(rootFields, name).resolve = (_, args, context, { path }) => {
        const member = requireSession(context, findSignedIn);
        return makeOnce(`${name} ${path.key}`, member, () => operation(args as never, member));
      };
    }
    for (const [typeName, fields] of Object.entries(types)) {
      const type = schema.getType(typeName);
      const typeFields = isObjectType(type) ? type.getFields() : {};
      for (const [name, resolve] of Object.entries(fields)) {
        requireField(typeFields, name).resolve = (parent, args, context) =>
          resolve(parent as never, args as never, context);
      }
    }
  }
  for (const field of Object.values(schema.getMutationType()?.getFields() ?? {})) {
    stopAfterFailure(field as Field);
  }
  return schema;
}

/**
 * The mutations of a request run one after the other. After one that fails, the others aren't
 * executed.
 */
function stopAfterFailure(field: Field) {
  const { resolve } = field;
  field.resolve = async (parent, args, context, info) => {
    if (broken.has(context)) {
      return fail(400, `Not executed, because an earlier change failed: ${field.name}`);
    }
    try {
      return await resolve?.(parent, args, context, info);
    } catch (error) {
      broken.add(context);
      throw error;
    }
  };
}

/** Requests with a failed mutation. */
const broken = new WeakSet<ApiContext>();

/** Throws at the start if the schema lacks the field, because its resolver would never run. */
function requireField(fields: Record<string, Field>, name: string): Field {
  const field = fields[name];
  if (!field) {
    throw new Error(`The schema has no field ${name}.`);
  }
  return field;
}

function requireSession(context: ApiContext, findSignedIn: FindSignedIn): SignedIn {
  const signedIn = findSignedIn(context);
  return signedIn ? { ...context, ...signedIn } : fail(401, 'Please sign in.');
}
