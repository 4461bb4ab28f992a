import type { Scales } from '../../../../components/chart/model/paths';
import type { Series } from '../../../../components/chart/model/point';
import { getScaleX } from '../../../../components/chart/model/scale-x';
import { getScaleY, getYAxisDomain } from '../../../../components/chart/model/scale-y';

type Options = Omit<Parameters<typeof getScaleX>[0], 'livePointTimestamp'> &
  Omit<Parameters<typeof getYAxisDomain>[0], 'data'> & {
    height: number;
    /**
     * The points of all lines in the chart. `timeseries` is the line that determines the period.
     */
    values: Series;
  };

export const getScale = ({ values, height, ...options }: Options): Scales => ({
  scaleX: getScaleX(options),
  scaleY: getScaleY(getYAxisDomain({ ...options, data: values }), height),
});
