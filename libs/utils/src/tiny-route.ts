type Value = string | number | boolean | null | undefined;
type QueryOptions = {
  /** Values that are numbers are read back as such. */
  parseNumbers?: boolean;
  /** Leaves empty values out of the address. */
  skipEmptyString?: boolean;
  /** Says so for the reader: what is null or absent never stands in an address. */
  skipNull?: boolean;
};

/** Writes and reads the addresses of one page. */
const createRoute = (path: string, { parseNumbers, skipEmptyString }: QueryOptions) => {
  const matches = (address: string) => address.split(/[?#]/)[0] === path;
  const isWritten = (value: Value) =>
    value !== null && value !== undefined && !(skipEmptyString && value === '');

  return {
    buildFullRoute({ query = {} }: { query?: Record<string, Value> } = {}) {
      const pairs = Object.entries(query).filter(([, value]) => isWritten(value));
      const text = new URLSearchParams(pairs.map(([key, value]) => [key, String(value)]));
      return pairs.length > 0 ? `${path}?${text}` : path;
    },
    /** Whether an address, with or without a query, is one of this page. */
    matches,
    parseFullRoute(address: string) {
      if (!matches(address)) return undefined;
      const query: Record<string, string | number> = {};
      for (const [key, text] of new URLSearchParams(address.replace(/^[^?]*|#.*$/g, ''))) {
        query[key] = parseNumbers && isExactNumber(text) ? Number(text) : text;
      }
      return { query };
    },
  };
};

/** Codes like "007" or thirty digits in a row would come back as something else. */
const isExactNumber = (text: string) => String(Number(text)) === text && text !== 'NaN';

export const TinyRoute = {
  withQuery: (options: QueryOptions = {}) => ({
    forRoute: (path: string) => createRoute(path, options),
  }),
};
