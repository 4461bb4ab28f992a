const load = () => import('./InstrumentDetailsScreen');

export const loadInstrumentPage = async () => (await load()).InstrumentDetailsScreen;

/** Where instruments are listed, so that the page of one opens at once. If it fails, that page tries again. */
export const fetchInstrumentPageAhead = () => void load().catch(() => {});
