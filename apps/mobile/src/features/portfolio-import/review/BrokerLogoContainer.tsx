import { CachedImage, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { useSafeImageSrc } from '@korvane/utils';
import { useHeaderHeight } from '@react-navigation/elements';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { FormPage } from '../../../components/FormPage';
import { useImageBucketUri } from '../../../hooks/use-image-bucket-uri';
import { EDGES, SafeAreaView } from '../../../navigation/SafeAreaView';

export type BrokerLogoContainerProps = {
  slug?: string | null;
  /** Shown if the source has no logo. */
  name?: string | null;
  /** Shown above the name if the source has no logo. */
  picture?: ReactNode;
  children?: ReactNode;
};

/** A page of the import with the logo of the chosen source. */
export const BrokerLogoContainer = ({
  slug,
  name,
  picture,
  children,
}: BrokerLogoContainerProps) => {
  const styles = useStyles();
  const { src, onError } = useSafeImageSrc(useImageBucketUri(slug, 'largeLogo'));
  const headerHeight = useHeaderHeight();
  const [isScrolled, setScrolled] = useState(false);
  const headline = Boolean(name) && (
    <Typography.Headline align="center" color="secondary" size="large">
      {name}
    </Typography.Headline>
  );
  const top = src ? (
    <View style={[styles.header, styles.logoHeader]}>
      <CachedImage
        alt={name ?? ''}
        onError={onError}
        resizeMode="contain"
        source={{ uri: src }}
        style={styles.logo}
      />
    </View>
  ) : (
    (picture || headline) && (
      <View style={[styles.header, picture ? styles.pictureHeader : styles.logoHeader]}>
        {picture}
        {headline}
      </View>
    )
  );

  return (
    <>
      <FormPage
        hasPadding={false}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
      >
        {top}
        {top ? (
          children
        ) : (
          <SafeAreaView edges={[EDGES.top]}>
            <View style={styles.spacer} />
            {children}
          </SafeAreaView>
        )}
      </FormPage>
      {/* The header is transparent, so the back button would lie on the scrolled text. */}
      {isScrolled && (
        <View pointerEvents="none" style={[styles.ground, { height: headerHeight }]} />
      )}
    </>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  header: {
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 24,
    backgroundColor: palette.portfolioImportPreviewLogoBackground,
  },
  logoHeader: { height: 304, justifyContent: 'center' },
  logo: { width: '35%', height: '50%' },
  pictureHeader: { height: 250, justifyContent: 'flex-end', paddingBottom: 40 },
  spacer: { height: 60 },
  ground: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: palette.portfolioImportPreviewLogoBackground,
  },
}));
