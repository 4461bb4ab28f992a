import { CONTENT_TYPE, NotificationType } from '@korvane/notifications';
import { ROUTE } from '../../navigation/route';
import type { Destination } from '../../navigation/route-params';
import { WEB_APP_URL } from '../../utils/config';
import type { NotificationItem } from './notification-item';

/** A screen, or the address of a web page; nothing for what only tells. */
export type Target = Destination | string | undefined;

const { ACTIVITY, NOTIFICATIONS, PROFILE } = ROUTE.SHARED_ROUTES;

/** The page of a post that is gone says so, also without its code. */
const goToPost = (code: string | null | undefined): Destination => [
  ACTIVITY.POST_DETAILS,
  { code: code ?? '' },
];

/** What the person that a row speaks of has done, among what others have. */
const findItem = ({ data, user }: NotificationItem) =>
  data?.items?.find(({ author }) => author === user?.username) ?? {};

export const toSender = ({ user }: NotificationItem): Destination | undefined =>
  user ? [PROFILE.PROFILE, { username: user.username }] : undefined;

const findPost = (item: NotificationItem) =>
  findItem(item).activity ?? item.context?.activity?.code;

export const toPostOfSender = (item: NotificationItem): Destination => goToPost(findPost(item));

export const toPostOrSender = (item: NotificationItem): Destination | undefined =>
  findPost(item) ? toPostOfSender(item) : toSender(item);

export const toCommentOfSender = (item: NotificationItem): Destination => {
  const { activity = '', activity_comment, root_comment } = findItem(item);
  return [
    ACTIVITY.THREAD,
    {
      code: activity,
      parent: Number(root_comment || activity_comment || -1),
      highlighted: Number(activity_comment || root_comment || 0),
    },
  ];
};

export const toPost = ({ context }: NotificationItem): Destination =>
  goToPost(context?.activity?.code);

export const toComment = ({ context }: NotificationItem): Destination => {
  const { activity = '', id, parent } = context?.comment ?? {};
  return [
    ACTIVITY.THREAD,
    { code: activity, parent: parent ?? id ?? -1, highlighted: id ?? parent ?? -1 },
  ];
};

/** To what others have reacted to, without any of their reactions. */
export const toReacted = (item: NotificationItem): Destination => {
  const { activity = '', id = -1 } = item.context?.comment ?? {};
  return item.type === NotificationType.REACTED_ON_COMMENT
    ? [ACTIVITY.THREAD, { code: activity, parent: id }]
    : toPost(item);
};

export const toPostAboutInstrument = ({
  activity,
  singleActivity,
}: NotificationItem): Destination | undefined => {
  const { code } = activity ?? singleActivity ?? {};
  return code ? goToPost(code) : undefined;
};

/** A member's own profile shows what a moderator has changed there. */
export const toModeratedPost = ({ data }: NotificationItem): Destination | undefined =>
  data?.content_type === CONTENT_TYPE.ACTIVITY || data?.content_type === CONTENT_TYPE.COMMENT
    ? goToPost(data.code ?? data.activity)
    : undefined;

/** The service names pages of the web application, also without their host. */
export const toLink = ({ data }: NotificationItem): string | undefined => {
  if (!data?.link || !URL.canParse(data.link, WEB_APP_URL)) return undefined;
  const { href, protocol } = new URL(data.link, WEB_APP_URL);
  return /^https?:$/.test(protocol) ? href : undefined;
};

/** The events of a notice one by one. */
export const toDetails = (item: NotificationItem): Destination => {
  const { context, count, data, id, itemsCount, read, type } = item;
  return [NOTIFICATIONS.DETAILS, { context, count: itemsCount ?? count, data, id, read, type }];
};
