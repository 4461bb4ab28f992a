/*
 * Draws a label that says how many earlier answers of a thread aren't loaded, and fetches them
 * when pressed. The caller owns the answers and the offset, while this component holds nothing but
 * the busy state. That state shows the loader and blocks further presses until the promise of
 * `onPress` settles.
 */
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, px2dp, Typography } from '@korvane/ui-kit';
import { Logger, Toast, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { View } from 'react-native';
import {
  NESTED_MARGIN,
  ROOT_AVATAR_SIZE,
  THREAD_INDICATOR_SIZE,
} from '../../components/comments/sizes';
import { ThreadIndicator } from '../../components/comments/ThreadIndicator';
import { Loader } from '../../controls/Loader';

type Props = {
  /** The number of answers before the first one that is loaded. */
  offset: number;
  /**
   * Must return the promise of the request, because the busy state and the error message depend on
   * how it settles.
   */
  onPress: () => Promise<unknown>;
};

/** Loads the earlier answers of a thread that was opened at a later one. */
export const LoadPreviousLabel = ({ offset, onPress }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const [isLoading, setLoading] = useState(false);
  // An offset of 0 means that the thread's first answer is loaded already, so there is nothing to
  // fetch.
  if (!offset) return null;

  const load = async () => {
    // The label stays pressable while it loads, so the repeated press has to be dropped here.
    if (isLoading) return;
    try {
      await withBusy(setLoading, onPress);
    } catch (error) {
      // The failure ends here instead of becoming an unhandled rejection. The label stays as long
      // as the offset isn't 0, so pressing it again is the retry.
      Logger.error(error);
      Toast.error();
    }
  };
  return (
    <View style={styles.block}>
      <ThreadIndicator style={styles.line}>
        <View style={styles.bar} />
      </ThreadIndicator>
      <Typography.Headline accessibilityRole="button" color="link" onPress={load} size="small">
        {t('activities:load_previous_comment', { count: offset })}
      </Typography.Headline>
      {isLoading && <Loader borderWidth={2} size={20} />}
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 30,
    marginLeft: NESTED_MARGIN,
    paddingVertical: 15,
  },
  line: {
    left: -ROOT_AVATAR_SIZE,
    transform: [{ translateX: px2dp(2.4) }, { translateY: px2dp(6) }],
  },
  // Continues the line past the label to the next answer.
  bar: {
    position: 'absolute',
    top: 10,
    left: -THREAD_INDICATOR_SIZE,
    width: THREAD_INDICATOR_SIZE,
    height: 50,
    backgroundColor: palette.commentMessageBackground,
  },
}));
