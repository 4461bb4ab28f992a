import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import {
  NoSearchResults,
  NoSearchResultsHelper,
} from '../../../../components/search/NoSearchResults';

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
