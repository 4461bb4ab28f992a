/*
 * Lists single reactions below a header that counts them and links to what they are about. The
 * query supplies the reactions, the notification their common context and type, and
 * mapReactionFromResults joins both into row items.
 */
import { type NotificationReaction, useReactionsFromNotification } from '@korvane/notifications';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { followAbove } from '../../../navigation/service';
import { toReacted } from '../targets';
import { getReactedName } from '../texts/preview';
import { DetailedList } from './DetailedList';
import type { DetailsParams } from './details-params';

/** The reactions to one post or comment. */
export const ReactionsDetailed = (notice: DetailsParams) => {
  const { context, id = 0, type } = notice;
  const pages = useReactionsFromNotification({ notificationId: id });
  return (
    <DetailedList
      data={mapReactionFromResults(pages.data, context, type)}
      isDetailed
      ListHeaderComponent={<ReactionsHeader {...notice} />}
      pages={pages}
    />
  );
};

/**
 * A reaction without a profile gets an empty list of senders, so its row has no `user`.
 * `reactionType` must be set here: getNotificationProps would otherwise take it from the first
 * reaction in the shared context, and all rows would show the same one.
 */
const mapReactionFromResults = (
  reactions: readonly NotificationReaction[],
  context: DetailsParams['context'],
  type: DetailsParams['type'],
) =>
  reactions.map((reaction) => ({
    ...reaction,
    context,
    senders: reaction.profile ? [reaction.profile] : [],
    type,
    reactionType: reaction.reaction_type,
  }));

/** The number of reactions, and a link to the post or comment. */
const ReactionsHeader = (notice: DetailsParams) => {
  const { t } = useTranslation();
  // The number comes from the notification's context and not from the loaded pages, so it doesn't
  // grow while scrolling. Without reactions in the context it is 0.
  const { context, type } = notice;
  return (
    <View style={styles.header}>
      <Typography.Headline color="secondary" size="medium">
        {t('notifications:new_reacted', { count: context?.reactions?.count ?? 0 })}
      </Typography.Headline>
      <Typography
        accessibilityRole="link"
        color="link"
        onPress={() => followAbove(toReacted(notice))}
        weight="bold"
      >
        {t(`notifications:show_${getReactedName(type)}`)}
      </Typography>
    </View>
  );
};

const styles = RStyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginBottom: 10,
    marginHorizontal: 16,
  },
});
