/*
 * Checks three helpers with plain data: when a notification counts as a group, which text belongs
 * to a moderator's decision, and which instrument label each post gets.
 */
import { getNotificationContent, mapInstrumentsFromResults } from '.';
import { isGrouped } from './grouping';
import { NotificationType } from './notification-type';
import type { NotificationActivity } from './record';

const { AUTOMATIC_TRANSACTION_CREATED, NEW_COMMENT_IN_ACTIVITY } = NotificationType;
const items = (count: number) => ({ items: Array.from({ length: count }, (_, id) => ({ id })) });

// In each row, the number of senders and the number of items would lead to different results, so
// counting the wrong one fails. For example, 5 senders with 1 item are no group if the type is
// counted by items.
test.each([
  [NEW_COMMENT_IN_ACTIVITY, 3, 1, true],
  [NEW_COMMENT_IN_ACTIVITY, 1, 3, false],
  [NEW_COMMENT_IN_ACTIVITY, undefined, 3, false],
  [AUTOMATIC_TRANSACTION_CREATED, 5, 1, false],
  [AUTOMATIC_TRANSACTION_CREATED, 0, 2, true],
])(
  'whether %s from %s members with %d items is grouped: %s',
  (notification_type, count_senders, count, expected) => {
    expect(isGrouped({ notification_type, count_senders, data: items(count) })).toBe(expected);
  },
);

test.each([
  [
    { content_type: 'profile', field: 'avatar', action: 'delete' },
    'moderator_profile_avatar_delete',
  ],
  [{ content_type: 'activity', action: 'delete' }, 'moderator_activity_delete'],
])('chooses the text for %j', (decision, expected) => {
  expect(getNotificationContent(decision)).toBe(expected);
});

test('each entry has the ticker of the instrument that it is about, or its name', () => {
  const post = (code: string) =>
    ({
      code,
      profile: null,
      securities: [
        { isin: 'other', instrument: { ticker: 'OTH' } },
        { isin: 'held', instrument: { ticker: 'HLD' } },
        { isin: 'bond', instrument: { ticker: '', short_name: 'Bond 2030' } },
      ],
    }) as NotificationActivity;
  const rows = mapInstrumentsFromResults({
    activities: [post('a'), post('b'), post('c'), post('d')],
    context: null,
    type: NotificationType.ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED,
    groupedItems: [
      { activity: 'b', symbol: 'gone' },
      { activity: 'a', symbol: 'held' },
      { activity: 'd', symbol: 'bond' },
    ],
  });
  // The rows keep the order of the posts, not of `groupedItems`. Post `a` finds `held`, no
  // security of `b` is called `gone`, `c` has no entry, and `d` has an empty ticker, so its short
  // name is used.
  expect(rows.map(({ ticker }) => ticker)).toEqual(['HLD', undefined, undefined, 'Bond 2030']);
});
