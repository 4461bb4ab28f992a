import { Analytics } from '@korvane/utils';
import { ConnectivityTracker as Tracker } from './connectivity-tracker';

const error = new Error('refused');

test.each([
  [() => Tracker.startedByFlow('create', 'ing', 'PLAID'), 'started', undefined],
  [() => Tracker.startedByFlow('renew', 'ing'), 'update_started', { source: 'ing', type: 'N/a' }],
  [
    () => Tracker.finishedByFlow('manual_update', 'ing', 'WALLET'),
    'update_success',
    { source: 'ing', type: 'API' },
  ],
  [
    () => Tracker.finishedByFlow('reattach', 'ing', 'FLANKS'),
    'finished',
    { source: 'ing', type: 'FLANKS' },
  ],
  [
    () => Tracker.failedByFlow('renew', 'ing', error, 'OPENBANKING'),
    'update_failed',
    { source: 'ing', type: 'API', reason: error },
  ],
  [
    () => Tracker.failedByFlow('create', 'ing', error),
    'failed',
    { source: 'ing', type: 'N/a', reason: error },
  ],
  [() => Tracker.finished(undefined, 'PDF'), 'finished', { source: 'N/a', type: 'IMPORT' }],
  [
    () => Tracker.sourceSelected('custom_portfolio', 'TAB'),
    'source_selected',
    { source: 'custom', location: 'TAB' },
  ],
])('%s logs the event %s', (track, event, attributes) => {
  const log = jest.spyOn(Analytics, 'log').mockImplementation();
  track();
  expect(log.mock.calls).toEqual([
    attributes ? [`connectivity_${event}`, attributes] : [`connectivity_${event}`],
  ]);
  log.mockRestore();
});
