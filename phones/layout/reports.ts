import type { Screen } from '../device/screen.ts';
import { type Box, isField, isText, readFrame } from './box.ts';
import type { Layout } from './index.ts';
import { toScreen } from './transforms.ts';

/** Returns what native code tells the application about a view with a new place or size. */
export const createReports = (layout: Layout, screen: Screen) => {
  const headerHeights = new WeakMap<Box, number>();

  const readInsets = (box: Box) => {
    const { x, y } = toScreen(box, { x: 0, y: 0 });
    const { width, height } = box.frame;
    const { top, bottom } = screen.insets;
    return {
      frame: { x, y, width, height },
      insets: {
        top: Math.max(0, top - y),
        bottom: Math.max(0, bottom - (screen.height - y - height)),
        ...{ left: 0, right: 0 },
      },
    };
  };
  const readLines = (box: Box) =>
    layout.readLines(box).lines.map(({ runs, y, width, height, ascent }) => ({
      text: runs.map(({ text }) => text).join(''),
      ...{ x: 0, y, width, height, ascender: ascent, descender: height - ascent },
    }));

  return (box: Box): [event: string, details: object][] => {
    const { props, view } = box;
    const reports: [string, object][] = [];
    if (props.onLayout) reports.push(['Layout', { layout: readFrame(box) }]);
    if (props.onTextLayout && isText(view)) reports.push(['TextLayout', { lines: readLines(box) }]);
    if (isField(view) && props.onContentSizeChange)
      reports.push(['ContentSizeChange', { contentSize: box.frame }]);
    if (view.viewName === 'RNCSafeAreaProvider') reports.push(['InsetsChange', readInsets(box)]);
    if (props.onHeaderHeightChange) {
      const headerHeight = layout.readHeaderHeight(box);
      if (headerHeights.get(box) !== headerHeight)
        reports.push(['HeaderHeightChange', { headerHeight }]);
      headerHeights.set(box, headerHeight);
    }
    return reports;
  };
};
