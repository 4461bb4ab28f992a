import { CONTENT_TYPE, NotificationType } from '@korvane/notifications';
import { readUrl } from '@korvane/utils';
import { isWebAddress } from '../../components/web-view/web-address';
import { ROUTE } from '../../navigation/route';
import type { Destination } from '../../navigation/route-params';
import { WEB_APP_URL } from '../../utils/config';
import type { NotificationItem } from './notification-item';

/** A screen, the URL of a web page, or undefined if there is nothing to open. */
export type Target = Destination | string | undefined;

const { ACTIVITY, NOTIFICATIONS, PROFILE } = ROUTE.SHARED_ROUTES;

/** Without a code, the post's page says that it wasn't found. */
const goToPost = (code: string | null | undefined): Destination => [
  ACTIVITY.POST_DETAILS,
  { code: code ?? '' },
];

/** The part of the data that belongs to the sender of this row. */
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

/** The post or comment that got reactions, without a highlighted answer. */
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

/** Only for posts and comments. Changes of a profile have no target. */
export const toModeratedPost = ({ data }: NotificationItem): Destination | undefined =>
  data?.content_type === CONTENT_TYPE.ACTIVITY || data?.content_type === CONTENT_TYPE.COMMENT
    ? goToPost(data.code ?? data.activity)
    : undefined;

/** Links of the service may lack the host of the web application. */
export const toLink = ({ data }: NotificationItem): string | undefined => {
  const address = data?.link && readUrl(data.link, WEB_APP_URL)?.href;
  return address && isWebAddress(address) ? address : undefined;
};

/** The screen with the single events of a notification. */
export const toDetails = (item: NotificationItem): Destination => {
  const { context, count, data, id, itemsCount, read, type } = item;
  return [NOTIFICATIONS.DETAILS, { context, count: itemsCount ?? count, data, id, read, type }];
};
