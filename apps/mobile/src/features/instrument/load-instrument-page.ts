const load = () => import('./InstrumentDetailsScreen');

export const loadInstrumentPage = async () => (await load()).InstrumentDetailsScreen;

/**
 * Loads the page in advance on screens with instruments. After a failure, opening the page loads it
 * again.
 */
export const fetchInstrumentPageAhead = () => void load().catch(() => {});
