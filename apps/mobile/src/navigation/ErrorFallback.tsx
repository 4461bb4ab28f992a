import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { NotFoundOutlined } from '@korvane/ui-kit/icons/NotFoundOutlined';
import { Analytics, EVENTS, useMountEffect } from '@korvane/utils';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../controls/SvgContainer';
import { TEST_IDS } from '../test-ids';
import { navigationRef } from './service';

export type ErrorFallbackProps = {
  text?: string;
  withReload?: boolean;
  onReload?: () => void;
  buttonText?: string;
  /** Replaces the usual picture. */
  svg?: ReactNode;
  classes?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
};

/** Replaces a component that has failed, and offers to try again. */
export const ErrorFallback = ({
  text,
  withReload = true,
  onReload,
  buttonText,
  svg,
  classes,
}: ErrorFallbackProps) => {
  const { t } = useTranslation();
  useMountEffect(() => {
    const screen = navigationRef.current?.getCurrentRoute()?.name;
    Analytics.log(EVENTS.ERROR_FALLBACK_VIEWED, { screen });
  });

  return (
    <View style={[styles.container, classes?.container]} testID={TEST_IDS.ERROR_FALLBACK}>
      {svg ?? (
        <SvgContainer size={40} strokeWidth={5}>
          <NotFoundOutlined />
        </SvgContainer>
      )}
      <Typography.Headline size="large" align="center" style={[styles.text, classes?.text]}>
        {text ?? t('not_found:general')}
      </Typography.Headline>
      {withReload && onReload && (
        <Button size="hero" onPress={() => onReload()} style={styles.button}>
          {buttonText ?? t('shared:try_again')}
        </Button>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { padding: 10 },
  button: { width: '80%', marginTop: 45 },
});
