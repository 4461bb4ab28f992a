import { useTranslation } from '@korvane/translations';
import { Button } from '@korvane/ui-kit';
import {
  NoSearchResults,
  NoSearchResultsHelper,
} from '../../../../components/search/NoSearchResults';

type Props = {
  text: string;
  /** For what no market trades: it is entered under the name that was looked for. */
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
