import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildSchema,
  type DocumentNode,
  Kind,
  NoUnusedFragmentsRule,
  specifiedRules,
  validate,
  visit,
} from 'graphql';
import { GraphQL, graphql } from '.';

const libraries = join(__dirname, '../..');
const readSchema = (name: string) =>
  readFileSync(join(__dirname, `../schema/${name}.schema.graphql`), 'utf8');
const api = buildSchema(readSchema('remote'));
const apiAndCache = buildSchema(readSchema('remote') + readSchema('local'));

const compiled = readdirSync(libraries, { recursive: true, encoding: 'utf8' })
  .filter((path) => /^\w+\/src\/generated\/documents\//.test(path))
  .map((path): [string, DocumentNode] => [path, require(join(libraries, path)).default]);

const withoutClientFields = (document: DocumentNode) =>
  visit(document, {
    [Kind.FIELD]: ({ directives }) =>
      directives?.some(({ name }) => name.value === 'client') ? null : undefined,
  });

test('every document is valid for the API’s schema', () => {
  const rules = specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule);
  const errors = compiled.flatMap(([path, document]) =>
    validate(api, withoutClientFields(document), rules).map(({ message }) => [path, message]),
  );
  expect(compiled.length).toBeGreaterThan(188);
  expect(errors).toEqual([]);
});

test('every document of the catalogue is valid for the schemas of the API and the cache', () => {
  const documents = Object.entries(GraphQL).filter(([name]) => name.endsWith('Document'));
  const errors = documents.flatMap(([name, document]) =>
    validate(apiAndCache, document as DocumentNode).map(({ message }) => [name, message]),
  );
  expect(documents).toHaveLength(154);
  expect(errors).toEqual([]);
});

const CHAIN =
  'FullDashboard BaseDashboard Position BasePosition InstrumentWithEOD BaseInstrument InstrumentValues';

test.each([
  ['FullDashboardFragmentDoc', CHAIN],
  ['GetDashboardDocument', `getDashboard ${CHAIN} IntradayPerformance`],
  [
    'GetSharedDashboardDocument',
    `getSharedDashboard ${CHAIN} ProfileDashboard IntradayPerformance`,
  ],
  [
    'GetInstrumentDetailsDocument',
    'getInstrumentDetails InstrumentWithEOD BaseInstrument InstrumentValues BaseDividend BaseHolding',
  ],
  [
    'GetNotificationSettingsDocument',
    'getNotificationSettings PushAppNotificationSettings InAppNotificationSettings',
  ],
] as const)('%s contains its fragments in the order of the text', (name, order) => {
  const { definitions } = GraphQL[name] as DocumentNode;
  expect(definitions.map((node) => 'name' in node && node.name?.value).join(' ')).toBe(order);
});

const TEXT = `
  fragment BlockedTag on BlockedTag {
    name
  }
`;

test('finds a document only by its exact text', () => {
  expect(graphql(TEXT)).toBe(GraphQL.BlockedTagFragmentDoc);
  for (const unknown of [TEXT.trim(), `${TEXT} `, 'constructor', ''] as never[]) {
    expect(graphql(unknown)).toEqual({});
  }
  expect(graphql('' as never)).not.toBe(graphql('' as never));
});
