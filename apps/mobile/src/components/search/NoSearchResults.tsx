import { type TextKey, useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Bold } from '../../controls/Bold';
import { useAnnounced } from '../../controls/use-announced';
import { openKorvaneSupportLink } from '../../utils/support-mail';

type Props = {
  query: string;
  /** False in a tab that isn't shown. */
  isOpen?: boolean;
  /** Hints on how to continue. */
  children?: ReactNode;
};

/** Shown when a search has no results. */
export const NoSearchResults = ({ query, isOpen = true, children }: Props) => {
  const title = useTranslation().t('search:no_results_title', { query });
  useAnnounced(isOpen ? title : undefined);
  return (
    <View style={styles.block}>
      <Typography.Headline numberOfLines={4} size="medium" style={styles.centered}>
        {title}
      </Typography.Headline>
      {children}
    </View>
  );
};

/** A hint with a link to the support. */
export const NoSearchResultsHelper = ({ i18nKey }: { i18nKey: TextKey }) => (
  <Bold
    components={{
      href: <Typography color="link" onPress={openKorvaneSupportLink} weight="bold" />,
    }}
    i18nKey={i18nKey}
    parentProps={{ color: 'secondary', style: styles.centered }}
  />
);

const styles = RStyleSheet.create({
  block: { alignItems: 'center', gap: 16, paddingTop: 30 },
  // Breaks long words, which would be wider than the screen.
  centered: { maxWidth: '100%', textAlign: 'center' },
});
