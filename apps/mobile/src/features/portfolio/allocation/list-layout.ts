import { px2dp, RStyleSheet } from '@korvane/ui-kit';

/** All rows have the same height, so that the list can scroll to rows that aren't rendered. */
export const ROW_HEIGHT = px2dp(74);
/** The height of a group's header while one of the groups is open. */
export const LINE_HEIGHT = px2dp(48);

const styles = RStyleSheet.create({
  list: { flex: 1, marginTop: 30 },
  content: { paddingHorizontal: 16 },
});

/** The props that the lists below a chart share. */
export const LIST = {
  contentContainerStyle: styles.content,
  style: styles.list,
  // Selecting a slice renders all mounted rows again, which is slow if there are many.
  maxToRenderPerBatch: 5,
  updateCellsBatchingPeriod: 16,
  windowSize: 5,
};
