import { RStyleSheet } from '@korvane/ui-kit';

/** The column widths that the titles, the years and the payments share. */
export const COLUMNS = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  date: { width: '18%' },
  figures: { width: '64%', flexDirection: 'row', alignItems: 'center' },
  figure: { flex: 1, alignItems: 'flex-end' },
  // Keeps long texts apart from the column before.
  title: { flex: 1, alignItems: 'flex-end', paddingLeft: 4 },
  amount: { flex: 1, alignItems: 'flex-end', paddingLeft: 8 },
});
