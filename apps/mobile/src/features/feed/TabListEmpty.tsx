import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { includes } from '@korvane/utils';
import { View } from 'react-native';
import { ActivityTab } from '../../components/post-list/activity-tab';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';

type Props = {
  route: { key: ActivityTab; hashtag?: string };
  /** Opens the tab with trending posts, which always has some. */
  showTrending?: () => void;
};

/** Tabs with an explanation of their own when they are empty. */
const OWN_TEXTS = [ActivityTab.FOLLOWERS, ActivityTab.BOOKMARK] as const;

/** Shown in a tab without posts. */
export const TabListEmpty = ({ route: { key, hashtag }, showTrending }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <View style={styles.box}>
      <Typography.Headline align="center" size="medium">
        {t(getEmptyTKey(key, hashtag), { hashtag })}
      </Typography.Headline>
      {key === ActivityTab.FOLLOWERS && (
        <Button
          onPress={() => navigate(ROUTE.SHARED_ROUTES.PROFILE.PROFILE_RECOMMENDATIONS)}
          size="large"
        >
          {t('shared:suggested_discover_title')}
        </Button>
      )}
      {key === ActivityTab.BOOKMARK && (
        <Button onPress={showTrending} size="large">
          {t('activities:trending')}
        </Button>
      )}
    </View>
  );
};

const getEmptyTKey = (key: ActivityTab, hashtag: string | undefined) => {
  if (hashtag !== undefined) return 'activities:feed_hashtag_empty';
  return includes(OWN_TEXTS, key)
    ? (`activities:feed_${key}_empty` as const)
    : 'activities:empty_list';
};

const styles = RStyleSheet.create({ box: { alignItems: 'center', gap: 16, padding: 20 } });
