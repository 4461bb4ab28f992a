import {
  NotificationType,
  useReadNotification,
  useTransactionForNotification,
} from '@korvane/notifications';
import { EmptyComponent } from '../../components/EmptyComponent';
import { tryToOpenWebAppUrlInsideTheApp } from '../../links/open-link';
import { ErrorBoundary } from '../../navigation/ErrorBoundary';
import { followAbove } from '../../navigation/service';
import { BaseNotification } from './BaseNotification';
import { findKind } from './kinds';
import type { ItemProps } from './notification-item';
import type { Target } from './targets';

const { AUTOMATIC_TRANSACTION_CREATED, PENDING_REQUEST, WARNING_FROM_MODERATOR } = NotificationType;

/**
 * A notification, a follow request or one event of a notification. If one can't be rendered, the
 * others are still shown.
 */
export const Notification = (props: ItemProps) => {
  const { grouped, type } = props.item;
  const isOneTransaction = type === AUTOMATIC_TRANSACTION_CREATED && !grouped;
  return (
    <ErrorBoundary ErrorFallback={EmptyComponent}>
      {isOneTransaction ? <TransactionRow {...props} /> : <Row {...props} />}
    </ErrorBoundary>
  );
};

const TransactionRow = ({ item }: ItemProps) => {
  const [transaction, { deleted }] = useTransactionForNotification(item.data?.items?.[0]?.id ?? 0);
  return <Row item={{ ...item, transaction, isDeleted: deleted }} />;
};

const Row = ({ item, isDetailed = false }: ItemProps) => {
  const markRead = useReadNotification();
  const { grouped, id, read, type } = item;
  const kind = findKind(type);
  if (kind.isPresent?.(item) === false) return null;
  const { group, Control, getEventTarget, isQuiet } = kind;
  const isGrouped = Boolean(grouped && group);
  const { Picture, Text, getTarget } = (isGrouped && group) || kind;
  const target = (isDetailed && getEventTarget ? getEventTarget : getTarget)(item);
  const isUnread = !read && (isGrouped || !isQuiet);
  // In a moderator's warning, the text is a link itself. Others without a target can still be
  // marked as read.
  const isButton = Boolean(target) || (isUnread && type !== WARNING_FROM_MODERATOR);
  const press = () => {
    open(target);
    // Follow requests and single events have no notification ID to mark as read.
    if (id && type !== PENDING_REQUEST && !isDetailed) markRead(id).catch(() => {});
  };
  return (
    <BaseNotification
      controls={!isGrouped && Control && <Control item={item} />}
      isButton={isButton}
      isGrouped={isGrouped}
      isUnread={isUnread}
      onPress={press}
      picture={<Picture item={item} />}
    >
      <Text isDetailed={isDetailed} item={item} />
    </BaseNotification>
  );
};

const open = (target: Target) => {
  if (typeof target === 'string') tryToOpenWebAppUrlInsideTheApp(target);
  else if (target) followAbove(target);
};
