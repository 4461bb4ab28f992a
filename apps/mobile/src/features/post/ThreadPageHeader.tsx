/*
 * Draws the bar above a thread, a translated sentence in which the author's name and the mention
 * of the post are links. The translation decides the word order, and this component supplies the
 * two pressable pieces and the name to fill in.
 */
import { getFullName, type Named } from '@korvane/profile';
import { Trans, useTranslation } from '@korvane/translations';
import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';

type Props = {
  /** The author of the first comment. */
  author: Named;
  /** The code of the post. */
  code: string;
};

/** Says whose comment this thread belongs to, with links to the author and the post. */
export const ThreadPageHeader = ({ author, code }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useNavigation();
  const { ACTIVITY, PROFILE } = ROUTE.SHARED_ROUTES;
  // Without a username there is no profile to open, so the press does nothing, though the name is
  // still shown.
  const openProfile = () =>
    author.username && navigate(PROFILE.PROFILE, { username: author.username });
  // `as const` keeps the literal types, such as 'link' instead of string, so that the object can
  // be spread into the typed props.
  const link = { accessibilityRole: 'link', size: 'medium', weight: 'bold' } as const;
  // The keys `name` and `post` have to match the tags in the translated sentence. Renaming one
  // here alone would lose its link.
  return (
    <View style={styles.bar}>
      <Typography size="medium" testID={TEST_IDS.COMMENT.THREAD_HEADER}>
        <Trans
          components={{
            name: <Typography {...link} onPress={openProfile} />,
            post: (
              <Typography {...link} onPress={() => navigate(ACTIVITY.POST_DETAILS, { code })} />
            ),
          }}
          i18nKey="activities:thread_header"
          t={t}
          values={{ name: getFullName(author) }}
        />
      </Typography>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  bar: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.commentVerticalDivider,
  },
}));
