/*
 * Lays out a step from top to bottom: logo, heading and explanation, then the fields of the step,
 * its buttons and a footer. The broker comes from the page context, so a step passes in just its
 * own texts and handlers. A button whose handler or settings are left out isn't drawn.
 */
import { BROKER_NAME_SWITCHER } from '@korvane/connections';
import { useTranslation } from '@korvane/translations';
import { Button, CachedImage, RStyleSheet, Typography } from '@korvane/ui-kit';
import { useSafeImageSrc } from '@korvane/utils';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { FormFields } from '../../controls/FormFields';
import { PAGE_PADDING } from '../../controls/page-layout';
import { SubmitButton } from '../../controls/SubmitButton';
import { useImageBucketUri } from '../../hooks/use-image-bucket-uri';
import { usePage } from '../page-context';

type Props = {
  /**
   * Replaces the broker's name as the heading. An empty string also counts as a title.
   */
  title?: string;
  /** Explains the step. */
  text?: ReactNode;
  children?: ReactNode;
  /**
   * The step decides when its form can be sent, and passes that in as disabled and loading.
   */
  submit?: { text: string; disabled?: boolean; loading?: boolean; onPress(): void };
  /** Returns to the previous step. */
  onBack?: () => void;
  /**
   * LoadFailure leaves this undefined if it has no address to return to, which hides the button.
   */
  onCancel?: () => void;
  /** Shown below the buttons. */
  footer?: ReactNode;
};

/** The layout of all steps. */
export const StepPage = ({ title, text, children, submit, onBack, onCancel, footer }: Props) => {
  const { t } = useTranslation();
  const { broker } = usePage();
  // A logo that fails to load is reported to the hook through onError. Without a source, the
  // header starts with the heading.
  const { src, onError } = useSafeImageSrc(useImageBucketUri(broker, 'logo'));
  // A broker that the table doesn't contain gets an empty heading, unless the step has a title.
  const name = BROKER_NAME_SWITCHER[broker] ?? '';
  // The setting "handled" lets a press on a button take effect while the keyboard is open, instead
  // of just closing the keyboard.
  return (
    <FormFields>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <View style={styles.header}>
          {src && (
            <CachedImage alt="" onError={onError} source={{ uri: src }} style={styles.logo} />
          )}
          <Typography.Headline align="center" headingLevel={1} size="large">
            {title ?? name}
          </Typography.Headline>
          {typeof text === 'string' ? <Typography align="center">{text}</Typography> : text}
        </View>
        {children}
        <View style={styles.buttons}>
          {submit && (
            <SubmitButton
              block
              disabled={submit.disabled}
              loading={submit.loading}
              onPress={submit.onPress}
              size="hero"
            >
              {submit.text}
            </SubmitButton>
          )}
          {onBack && (
            <Button block onPress={onBack} size="hero" type="plaintext">
              {t('shared:back')}
            </Button>
          )}
          {onCancel && (
            <Button block onPress={onCancel} size="hero" type="plaintext">
              {t('portfolio_import:import_via_api_cancel')}
            </Button>
          )}
        </View>
        {footer}
      </ScrollView>
    </FormFields>
  );
};

/**
 * The page fills narrow screens and is centred on wide ones: 400 wide on a screen of 400, but 570
 * on one of 1000.
 */
const styles = RStyleSheet.create({
  page: {
    alignSelf: 'center',
    gap: 24,
    width: '100%',
    maxWidth: 570,
    paddingHorizontal: PAGE_PADDING,
    paddingVertical: 24,
  },
  header: { alignItems: 'center', gap: 12 },
  logo: { width: 56, height: 56, borderRadius: 12 },
  buttons: { gap: 16, marginTop: 8 },
});
