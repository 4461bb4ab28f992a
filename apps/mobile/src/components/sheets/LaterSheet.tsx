import { makeLazySheet } from '../../navigation/make-lazy-sheet';

/** A `BottomSheet` whose code is loaded after the first screen. */
export const LaterSheet = makeLazySheet(
  async () => (await import('../../controls/BottomSheet/BottomSheet')).BottomSheet,
);
