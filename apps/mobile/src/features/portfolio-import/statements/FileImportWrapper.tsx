import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { Page } from '../../../controls/Page';
import { EDGES, SafeAreaView } from '../../../navigation/SafeAreaView';
import { IconLogoContainer } from '../review/IconLogoContainer';

type Props = {
  /** Whether the page shows the logo of the source. */
  withWrapper: boolean;
  slug?: string | null;
  name?: string | null;
  children: ReactNode;
};

export const FileImportWrapper = ({ withWrapper, slug, name, children }: Props) =>
  withWrapper ? (
    <IconLogoContainer name={name} slug={slug}>
      {children}
    </IconLogoContainer>
  ) : (
    <SafeAreaView edges={[EDGES.top]}>
      <Page hasPadding style={styles.page}>
        {children}
      </Page>
    </SafeAreaView>
  );

// Leaves space for the back button.
const styles = RStyleSheet.create({ page: { paddingTop: 60 } });
