/*
 * Checks that fingers which don't move mark points of the new series as soon as the chart's data
 * are replaced. The series differ in year and length, so a marker left over from the old data
 * would show a wrong value. One finger is tested through the slider's text and the reported point,
 * two fingers through the text of the range.
 */
import { TimeseriesPeriod } from '@korvane/utils';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Providers } from '../../../testing/application';
import { SIZE, simulateLayout } from '../../../testing/layout';
import { InteractableTimeseriesChart } from '../InteractableTimeseriesChart';
import type { ChartPoint, Series } from '../model/point';

beforeAll(simulateLayout);

/**
 * A value names its year and its place: 2024.051 is the 51st point of 2024. Days beyond January
 * roll over into the next months.
 */
const list = (year: number, count: number): Series =>
  Array.from({ length: count }, (_, index) => ({
    timestamp: new Date(Date.UTC(year, 0, index + 1)).toISOString().slice(0, 10),
    value: year + (index + 1) / 1000,
  }));

/**
 * Shows the reported point in an `output`, so that the test can compare it with the slider's text.
 */
const Chart = ({ timeseries }: { timeseries: Series }) => {
  const [point, setPoint] = useState<ChartPoint | null>(null);
  return (
    <>
      <output>{point?.value}</output>
      <InteractableTimeseriesChart
        {...SIZE}
        getSelectionPerformance={(start, end) => ({
          absolute: `${start.value} → ${end.value}`,
          relative: '',
          positive: { absolute: true, relative: true },
        })}
        getSelectionPointLabel={({ value }) => `${value}`}
        hasCryptoData
        onPointHover={setPoint}
        period={TimeseriesPeriod.YEAR}
        timeseries={timeseries}
      />
    </>
  );
};

test.each([
  ['longer', list(2010, 141), '2010.071, 12. Mar 2010', '2010.036 → 2010.106'],
  ['shorter', list(2025, 3), '2025.002, 02. Jan 2025', '2025.002 → 2025.003'],
])('resting fingers mark points of the new series, which is %s', async (_, next, one, two) => {
  const chart = render(<Chart timeseries={list(2024, 101)} />, { wrapper: Providers });
  const slider = screen.getByRole('slider');
  // A little before the point, which moves a bit if the clocks change within the series.
  const touch = (type: 'pointerDown' | 'pointerMove', pointerId: number, share: number) =>
    act(async () => fireEvent[type](slider, { pointerId, clientX: (share - 0.005) * SIZE.width }));

  await touch('pointerDown', 1, 0.4);
  // Touching down only stores the start; this sideways movement makes the marker appear.
  await touch('pointerMove', 1, 0.5);
  expect(slider.getAttribute('aria-valuetext')).toBe('2024.051, 20. Feb 2024');
  chart.rerender(<Chart timeseries={next} />);
  // No touch event comes in between. Halfway along 101 points is index 50, or .051; along 141
  // points it is index 70, or .071.
  expect(slider.getAttribute('aria-valuetext')).toBe(one);
  expect(one).toContain(`${screen.getByRole('status').textContent}, `);

  chart.rerender(<Chart timeseries={list(2024, 101)} />);
  await touch('pointerMove', 1, 0.25);
  // The second finger ends the hover and starts a range from 0.25 to 0.75, which are the indexes
  // 25 and 75 of 101 points.
  await touch('pointerDown', 2, 0.75);
  expect(slider.textContent).toContain('2024.026 → 2024.076');
  chart.rerender(<Chart timeseries={next} />);
  expect(slider.textContent).toContain(two);
});
