import { APPLICATION_ID, IS_ANDROID } from '@korvane/platform';
import { flattenObject } from 'es-toolkit/object';
import { TEST_ID_TABLE } from './test-id-table';

type Identifiers<Table> = {
  readonly [Key in keyof Table]: Table[Key] extends string ? string : Identifiers<Table[Key]>;
};

const ANDROID_PREFIX = `${APPLICATION_ID}:id/`;

/**
 * Converts an identifier to the format of the platform's test tools. On Android, it must be a
 * resource name.
 */
export const getTestId = (id?: string) => {
  if (!id) return undefined;
  return IS_ANDROID ? ANDROID_PREFIX + id.replace(ANDROID_PREFIX, '') : id;
};

export const transformKeys = <Table extends object>(table: Table): Identifiers<Table> =>
  Object.fromEntries(
    Object.entries(table).map(([key, value]) => [
      key,
      typeof value === 'string' ? getTestId(value) : transformKeys(value),
    ]),
  ) as Identifiers<Table>;

/**
 * The values for the `testID` of controls. For one of several items, "_" and the key of the item
 * are added.
 */
export const TEST_IDS: Identifiers<typeof TEST_ID_TABLE> = IS_ANDROID
  ? transformKeys(TEST_ID_TABLE)
  : TEST_ID_TABLE;

/** The longest first, because some begin with another one. */
const names = Object.values<string>(flattenObject(TEST_ID_TABLE)).sort(
  (first, second) => second.length - first.length,
);

/**
 * Returns the part of a `testID` that is in the table. The rest can contain a name that a user has
 * entered.
 */
export const getControlName = (testID = '') => {
  const id = testID.replace(ANDROID_PREFIX, '');
  return names.find((name) => id === name || id.startsWith(`${name}_`)) ?? 'UNNAMED';
};
