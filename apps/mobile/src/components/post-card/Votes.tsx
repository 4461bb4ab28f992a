import { useActivityVote } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { runLinearLayoutAnimation } from '../../navigation/layout-animations';
import { triggerHapticEffect } from '../../store/haptic';
import { TEST_IDS } from '../../test-ids';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';
import { getOptions } from './poll-options';
import type { PostBodyRecord } from './post-types';
import { Vote } from './Vote';

type Props = {
  instruments: PostBodyRecord['securities'];
  votes: PostBodyRecord['votes'];
  /** The symbol of the instrument for which the reader has voted. */
  profileVote: string | null;
  /** The code of the post. */
  activity: string;
  isAuthor: boolean;
  /** The searched text. Search results don't accept votes. */
  search?: string;
};

const ANIMATION_MS = 250;

/**
 * A poll about the instruments of a post. The result is visible for its author, and for readers
 * after their vote.
 */
export const Votes = ({ instruments, votes, profileVote, activity, isAuthor, search }: Props) => {
  const { t } = useTranslation();
  const [hasJustVoted, setJustVoted] = useState(false);
  const sendVote = useActivityVote(activity);
  const vote = useAuthPermission((symbol: string) => {
    triggerHapticEffect();
    setJustVoted(true);
    runLinearLayoutAnimation(ANIMATION_MS);
    sendVote(symbol);
  });
  const { options, allVotes } = getOptions(instruments, votes);
  if (options.length < 2) return null;

  // The author may have replaced the instrument for which the reader has voted.
  const hasVoted = options.some(({ instrument }) => instrument.symbol === profileVote);
  const isResultShown = isAuthor || hasVoted;
  return (
    <View style={styles.poll}>
      {options.map(({ instrument, countVotes }) => (
        <Vote
          {...instrument}
          initial={hasJustVoted}
          isChosen={profileVote === instrument.symbol}
          key={instrument.symbol}
          onPress={isResultShown || search ? undefined : () => vote(instrument.symbol)}
          share={isResultShown ? countVotes / (allVotes || 1) : undefined}
        />
      ))}
      <Typography.Headline
        align="right"
        color="secondary"
        size="small"
        testID={TEST_IDS.POST.VOTES_COUNT}
        weight="regular"
      >
        {t('shared:vote', { count: allVotes })}
      </Typography.Headline>
    </View>
  );
};

const styles = RStyleSheet.create({ poll: { marginTop: 16 } });
