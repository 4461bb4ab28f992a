import { px2dp, useTheme } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { MultilineTimeseriesChart } from '../../../../components/chart/drawing/MultilineTimeseriesChart';

const THRESHOLD_LINE = 'M0,150L428,150';

/** Example lines, wide enough for every phone. */
const LINES = [
  'M0,150L36,139L71,146L107,121L143,128L178,101L214,109L250,82L285,91L321,64L357,71L392,47L428,38',
  'M0,150L36,158L71,143L107,149L143,132L178,140L214,121L250,128L285,108L321,117L357,98L392,104L428,88',
  'M0,150L36,144L71,156L107,151L143,163L178,149L214,155L250,141L285,150L321,136L357,143L392,131L428,126',
  'M0,150L36,161L71,157L107,171L143,164L178,178L214,169L250,181L285,172L321,180L357,167L392,174L428,163',
  'M0,150L36,155L71,169L107,164L143,181L178,189L214,182L250,199L285,193L321,208L357,199L392,213L428,206',
];

/** The lines start flat and are animated to their shape. */
const FLAT_LINES = LINES.map((line) => line.replace(/,\d+/g, ',150'));

/** Shown while the data is loading. */
export const ChartSkeleton = () => {
  const { palette } = useTheme();
  const { width } = useWindowDimensions();
  const [lines, setLines] = useState(FLAT_LINES);
  useEffect(() => setLines(LINES), []);
  return (
    <MultilineTimeseriesChart
      height={px2dp(250)}
      lines={lines.map((line) => ({ line, color: palette.skeletonBg }))}
      thresholdLine={THRESHOLD_LINE}
      width={width}
    />
  );
};
