/*
 * Lays out one step as a card, with the picture above the texts and a footer for dots and button.
 * It keeps no state: the next step arrives as new props in the same card, so a screen reader has
 * to be told about the change.
 */
import { IS_IOS } from '@korvane/platform';
import { Button, CachedImage, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { useEffect } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { TEST_IDS } from '../../../test-ids';
import type { FeatureOnboardingStep, PaginationValue } from './feature-onboarding-step';
import { Pagination } from './Pagination';

/**
 * `withPagination` only shapes the button, which fills the footer when there are no dots. The dots
 * themselves depend on `pagination`, which is null for such a step. Both treat an omitted flag as
 * true and must go on agreeing.
 */
type Props = Pick<FeatureOnboardingStep, 'title' | 'description' | 'image' | 'withPagination'> & {
  buttonText: string;
  pagination: PaginationValue;
  onPress: () => void;
};

/** One step of a tour: picture, text and button. */
export const OnboardingView = ({
  buttonText,
  description,
  image,
  onPress,
  pagination,
  title,
  withPagination = true,
}: Props) => {
  const styles = useStyles();
  // iOS doesn't announce the changed text by itself.
  useEffect(() => {
    // Runs on mount too, so the first step is also announced. On other platforms the live region
    // around the texts does this.
    if (IS_IOS) AccessibilityInfo.announceForAccessibility(`${title}. ${description}`);
  }, [title, description]);
  return (
    <View style={styles.card} testID={TEST_IDS.FEATURE_ONBOARDING.VIEW}>
      <CachedImage source={image} style={styles.picture} />
      <View style={styles.content}>
        <View aria-live="polite" style={styles.texts}>
          <Typography.Headline size="large">{title}</Typography.Headline>
          <Typography size="medium">{description}</Typography>
        </View>
        <View style={styles.footer}>
          {pagination && <Pagination {...pagination} />}
          <Button
            block={!withPagination}
            onPress={onPress}
            size="hero"
            strictWidth={withPagination}
            testID={TEST_IDS.FEATURE_ONBOARDING.NEXT_CTA}
          >
            {buttonText}
          </Button>
        </View>
      </View>
    </View>
  );
};

/**
 * `overflow: 'hidden'` cuts the picture and the coloured content to the card's round corners,
 * since they have none of their own.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  card: { width: '100%', borderRadius: 6, overflow: 'hidden' },
  picture: { width: '100%', height: 232 },
  content: { gap: 39, padding: 16, backgroundColor: palette.legacyWidgetBackground },
  texts: { gap: 16 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
