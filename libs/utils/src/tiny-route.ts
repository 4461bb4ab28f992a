type Value = string | number | boolean | null | undefined;
type QueryOptions = {
  /** Returns numeric values as numbers. */
  parseNumbers?: boolean;
  /** Leaves empty texts out of the address. */
  skipEmptyString?: boolean;
  /** Has no effect, because null and undefined are always left out of the address. */
  skipNull?: boolean;
};

type Values = {
  query?: Record<string, Value>;
  /** The parameters in the path, by their names in brackets. */
  routeParams?: Record<string, string>;
};

const PARAMETER = /^\[(\w+):string\]$/;

/**
 * Builds and parses the addresses of one page. Its path may have parameters such as
 * "[uuid:string]".
 */
const createRoute = (path: string, { parseNumbers, skipEmptyString }: QueryOptions) => {
  const segments = path.split('/').map((text) => ({ text, name: PARAMETER.exec(text)?.[1] }));
  const isWritten = (value: Value) =>
    value !== null && value !== undefined && !(skipEmptyString && value === '');

  /** Returns undefined for the address of another page. */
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
    /** Whether an address, with or without a query, belongs to this page. */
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

/** Returns an incorrectly encoded text unchanged. */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** Codes such as "007", and numbers with too many digits, stay texts so that they don't change. */
const isExactNumber = (text: string) => String(Number(text)) === text && text !== 'NaN';

const withQuery = (options: QueryOptions = {}) => ({
  forRoute: (path: string) => createRoute(path, options),
});

export const TinyRoute = { withQuery, withQueryRouteParams: withQuery };
