import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Bold } from '../../../../ui-kit/Bold';
import { openKorvaneSupportLink } from '../../../../utils/support-mail';

type Props = {
  text: string;
  /** There was no answer; asking again may bring one. */
  onRetry?: () => void;
  /** For what no market trades: it is entered under the name that was looked for. */
  onAddOwn?: (name: string) => void;
};

/** Says that a search has come to nothing, and how to go on from there. */
export const NothingFound = ({ text, onRetry, onAddOwn }: Props) => {
  const { t } = useTranslation();
  if (onRetry) {
    return (
      <View style={styles.block}>
        <Typography color="secondary" style={styles.centered}>
          {t('validations:standard_error')}
        </Typography>
        <Button onPress={onRetry} size="large">
          {t('shared:try_again')}
        </Button>
      </View>
    );
  }
  return (
    <View aria-live="polite" style={styles.block}>
      <Typography.Headline size="medium" style={styles.centered}>
        {t('search:no_results_title', { query: text })}
      </Typography.Headline>
      <Bold
        components={{
          href: <Typography color="link" onPress={openKorvaneSupportLink} weight="bold" />,
        }}
        i18nKey="no_results_helper_instruments"
        ns="search"
        parentProps={{ color: 'secondary', style: styles.centered }}
      />
      {onAddOwn && (
        <Button onPress={() => onAddOwn(text)} size="large" type="outlined">
          {t('transactions:add_alternative')}
        </Button>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  block: { alignItems: 'center', gap: 16, paddingTop: 30 },
  centered: { textAlign: 'center' },
});
