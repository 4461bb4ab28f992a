import { type Currency, ParseTransactionsStatus } from '@korvane/gql';
import { deburr, upperFirst, words } from 'es-toolkit/string';
import { BROKER_NAME_SWITCHER } from '../vocabulary/names';

/** One line of a statement. */
export interface Activity {
  type: string;
  isin?: string | null;
  datetime: string;
  price: number;
  shares: number;
  fee?: number | null;
  tax?: number | null;
  company?: string | null;
  currency?: Currency | null;
  broker?: string | null;
}

export interface ImportedActivity extends Activity {
  currency: Currency;
  /** The file that contains the line. Equal lines in overlapping files are one transaction. */
  file: string;
}

/** The result of reading a file. */
export interface ParsedFile {
  activities?: readonly Activity[];
  status?: ParseTransactionsStatus;
  errorMessage?: string | null;
}

/** A selected file. */
export interface FileItem extends ParsedFile {
  uri: string;
  name: string;
  type?: string;
  /** In bytes. */
  size?: number;
}

/** A file that was uploaded in a browser. */
interface UploadRecord {
  file: { uid: string; name: string; size?: number };
  uri: string;
  brokerStatement: ParsedFile;
}

export const getFileItem = ({
  file: { uid, name, size },
  uri,
  brokerStatement: { activities, status, errorMessage },
}: UploadRecord) => ({ uid, name, size, uri, activities, status, errorMessage });

export const getActivitiesWithCurrency = (
  fileItems: readonly FileItem[] = [],
  currency: Currency,
): ImportedActivity[] =>
  fileItems.flatMap(({ uri, activities = [] }) =>
    activities.map((activity) => ({
      ...activity,
      currency: activity.currency || currency,
      file: uri,
    })),
  );

const toName = (slug: string) => words(deburr(slug)).map(upperFirst).join(' ');

/** The name of the first bank in the lines. */
export const getBankName = (activities: readonly Pick<Activity, 'broker'>[] = []) => {
  const slug = activities.find(({ broker }) => broker)?.broker;
  return slug ? (BROKER_NAME_SWITCHER[slug] ?? toName(slug)) : undefined;
};

export const getIsValidFiles = (fileItems: readonly FileItem[] = []) =>
  fileItems.every(
    ({ status, errorMessage }) => status !== ParseTransactionsStatus.ERROR && !errorMessage,
  );

/** Rounds to kilobytes. Files that aren't empty have at least 1 kB. */
export const getFormattedSize = (bytes: number | undefined) =>
  bytes !== undefined && `${Math.round(bytes / 1000) || Math.sign(bytes)}kb`;
