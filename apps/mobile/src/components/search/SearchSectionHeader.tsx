/*
 * Puts the title of a section beside a button that opens the full results, handing on the section
 * and the search text as route parameters.
 */
import type { SearchSection } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { getTitle } from './section-titles';

type Props = { section: SearchSection; search: string; testID?: string };

/** Title of a section of results, with a button that shows all of them. */
export const SearchSectionHeader = ({ section, search, testID }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // Used twice: as the heading and in the label of the button. The visible text of the button is
  // the same in each section, so without the title a screen reader couldn't tell several of these
  // buttons apart.
  const title = t(getTitle(section));
  return (
    <View style={styles.row}>
      <Typography.Headline color="secondary" headingLevel={2} size="small">
        {title}
      </Typography.Headline>
      <Button
        aria-label={`${t('shared:show_all')}: ${title}`}
        color="link"
        onPress={() => navigate(ROUTE.MAIN.SEARCH.RESULTS, { category: section, search })}
        testID={testID}
        type="plaintext"
      >
        {t('shared:show_all')}
      </Button>
    </View>
  );
};

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 12,
  },
});
