import { px2dp, RStyleSheet } from '@korvane/ui-kit';

/** Equally high, so that a list finds rows that it hasn't drawn. */
export const ROW_HEIGHT = px2dp(74);
/** Of a group while one is opened. */
export const LINE_HEIGHT = px2dp(48);

export const LIST_STYLE = RStyleSheet.create({
  list: { flex: 1, marginTop: 30 },
  content: { paddingHorizontal: 16 },
});
