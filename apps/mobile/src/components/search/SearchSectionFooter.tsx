/*
 * Renders a link below the section of posts and nothing below the others, so a caller can add it
 * to each section without a check. It leads to the same screen, with the same parameters, as the
 * button in `SearchSectionHeader`.
 */
import { SearchSection } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';

type Props = { section: SearchSection; search: string };

/** Link to all posts. Posts are so long that the link above them is out of sight. */
export const SearchSectionFooter = ({ section, search }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // Stays below the hooks, which must also run when nothing is rendered.
  if (section !== SearchSection.ACTIVITIES) return null;
  return (
    <Typography.Headline
      accessibilityRole="link"
      color="link"
      onPress={() => navigate(ROUTE.MAIN.SEARCH.RESULTS, { category: section, search })}
      size="small"
      style={styles.link}
    >
      {t('shared:show_more_post', { search })}
    </Typography.Headline>
  );
};

const styles = RStyleSheet.create({ link: { marginBottom: 10 } });
