import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ActivityTab } from './activity-tab';

type Props = { route: { key: ActivityTab; hashtag?: string } };

/** These say why they are empty. */
const OWN_TEXTS: readonly ActivityTab[] = [ActivityTab.FOLLOWERS, ActivityTab.BOOKMARK];

/** Stands in a tab that has no posts. */
export const TabListEmpty = ({ route: { key, hashtag } }: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <Typography.Headline align="center" size="medium">
        {t(getEmptyTKey(key, hashtag), { hashtag })}
      </Typography.Headline>
    </View>
  );
};

const getEmptyTKey = (key: ActivityTab, hashtag: string | undefined) => {
  if (hashtag !== undefined) return 'activities:feed_hashtag_empty';
  return OWN_TEXTS.includes(key) ? `activities:feed_${key}_empty` : 'activities:empty_list';
};

const styles = RStyleSheet.create({ box: { alignItems: 'center', padding: 20 } });
