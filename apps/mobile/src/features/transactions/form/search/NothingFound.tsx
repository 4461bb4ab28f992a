import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import {
  NoSearchResults,
  NoSearchResultsHelper,
} from '../../../../components/search/NoSearchResults';
import { useAnnounced } from '../../../../controls/use-announced';

type Props = {
  text: string;
  /**
   * Called with the text searched for, to enter it as a custom asset. Without it, the button is
   * hidden.
   */
  onAddOwn?: (name: string) => void;
};

export const NothingFound = ({ text, onAddOwn }: Props) => {
  const { t } = useTranslation();
  return (
    <NoSearchResults query={text}>
      <NoSearchResultsHelper i18nKey="search:no_results_helper_instruments" />
      {onAddOwn && (
        <Button onPress={() => onAddOwn(text)} size="large" type="outlined">
          {t('transactions:add_alternative')}
        </Button>
      )}
    </NoSearchResults>
  );
};

/** Shown in place of the list if everything was sold already. */
export const NothingToSell = () => {
  const text = useTranslation().t('transactions:no_sell_securities');
  useAnnounced(text);
  return (
    <Typography color="secondary" style={styles.hint}>
      {text}
    </Typography>
  );
};

const styles = RStyleSheet.create({ hint: { padding: 16, paddingTop: 30, textAlign: 'center' } });
