/*
 * Renders one line with a repost icon and a translated sentence that contains the name of the
 * person who shared the post.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { RepostOutlined } from '@korvane/ui-kit/icons/RepostOutlined';
import { View } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { TEST_IDS } from '../../test-ids';

/**
 * The first name is preferred, and the username is used if it is null, missing or empty. If the
 * profile itself is null, the sentence is translated without a name.
 */
type Props = { profile: { first_name?: string | null; username?: string | null } | null };

/** Says who has shared the post below. */
export const RepostLabel = ({ profile }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  return (
    <View style={styles.row} testID={TEST_IDS.ACTIVITY.SHARED_LABEL}>
      <SvgContainer color={palette.textSecondary} style={styles.icon}>
        <RepostOutlined />
      </SvgContainer>
      <Typography.Headline color="secondary" size="small" style={styles.text}>
        {t('activities:shared_post', { name: profile?.first_name || profile?.username })}
      </Typography.Headline>
    </View>
  );
};

/**
 * Shrinking lets a long sentence wrap beside the icon, not run out of the row.
 */
const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 16 },
  icon: { marginRight: 9 },
  text: { flexShrink: 1 },
});
