import { RStyleSheet } from '@korvane/ui-kit';

/** The titles, the years and the payments stand under each other. */
export const COLUMNS = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  date: { width: '18%' },
  figures: { width: '64%', flexDirection: 'row', alignItems: 'center' },
  figure: { flex: 1, alignItems: 'flex-end' },
});
