import { px2dp, RStyleSheet } from '@korvane/ui-kit';

/** Equally high, so that a list finds rows that it hasn't drawn. */
export const ROW_HEIGHT = px2dp(74);
/** Of a group while one is opened. */
export const LINE_HEIGHT = px2dp(48);

const styles = RStyleSheet.create({
  list: { flex: 1, marginTop: 30 },
  content: { paddingHorizontal: 16 },
});

/** What all lists below a chart have in common. */
export const LIST = {
  contentContainerStyle: styles.content,
  style: styles.list,
  // Every row that is there changes with the slice: many of them would keep a finger waiting.
  maxToRenderPerBatch: 5,
  updateCellsBatchingPeriod: 16,
  windowSize: 5,
};
