import { RStyleSheet } from '@korvane/ui-kit';

/** The titles, the years and the payments stand under each other. */
export const COLUMNS = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  date: { width: '18%' },
  figures: { width: '64%', flexDirection: 'row', alignItems: 'center' },
  figure: { flex: 1, alignItems: 'flex-end' },
  // These are cut off or shrink, and would touch what stands beside them.
  title: { flex: 1, alignItems: 'flex-end', paddingLeft: 4 },
  amount: { flex: 1, alignItems: 'flex-end', paddingLeft: 8 },
});
