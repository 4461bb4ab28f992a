type Value = string | number | boolean | null | undefined;
type QueryOptions = {
  /** Values that are numbers are read back as such. */
  parseNumbers?: boolean;
  /** Leaves empty values out of the address. */
  skipEmptyString?: boolean;
  /** Says so for the reader: what is null or absent never stands in an address. */
  skipNull?: boolean;
};

type Values = {
  query?: Record<string, Value>;
  /** What stands in the path, by the names in its brackets. */
  routeParams?: Record<string, string>;
};

const PARAMETER = /^\[(\w+):string\]$/;

/** Writes and reads the addresses of one page, whose path may hold segments like "[uuid:string]". */
const createRoute = (path: string, { parseNumbers, skipEmptyString }: QueryOptions) => {
  const segments = path.split('/').map((text) => ({ text, name: PARAMETER.exec(text)?.[1] }));
  const isWritten = (value: Value) =>
    value !== null && value !== undefined && !(skipEmptyString && value === '');

  /** Nothing for the address of another page. */
  const readRouteParams = (address: string) => {
    const given = address.replace(/[?#].*$/s, '').split('/');
    const isOwn = segments.every(({ name, text }, index) =>
      name ? given[index] : given[index] === text,
    );
    if (!isOwn || given.length !== segments.length) return undefined;
    const named = segments.flatMap(({ name }, index) =>
      name ? [[name, decode(given[index] ?? '')]] : [],
    );
    return Object.fromEntries(named) as Record<string, string>;
  };

  return {
    buildFullRoute({ query = {}, routeParams = {} }: Values = {}) {
      const written = segments
        .map(({ name, text }) => (name ? encodeURIComponent(routeParams[name] ?? '') : text))
        .join('/');
      const pairs = Object.entries(query).filter(([, value]) => isWritten(value));
      const text = new URLSearchParams(pairs.map(([key, value]) => [key, String(value)]));
      return pairs.length > 0 ? `${written}?${text}` : written;
    },
    /** Whether an address, with or without a query, is one of this page. */
    matches: (address: string) => readRouteParams(address) !== undefined,
    parseFullRoute(address: string) {
      const routeParams = readRouteParams(address);
      if (!routeParams) return undefined;
      const query: Record<string, string | number> = {};
      for (const [key, text] of new URLSearchParams(address.replace(/^[^?]*|#.*$/g, ''))) {
        query[key] = parseNumbers && isExactNumber(text) ? Number(text) : text;
      }
      return { query, routeParams };
    },
  };
};

/** A text that isn't encoded properly stays as it is. */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** Codes like "007" or thirty digits in a row would come back as something else. */
const isExactNumber = (text: string) => String(Number(text)) === text && text !== 'NaN';

const withQuery = (options: QueryOptions = {}) => ({
  forRoute: (path: string) => createRoute(path, options),
});

export const TinyRoute = { withQuery, withQueryRouteParams: withQuery };
