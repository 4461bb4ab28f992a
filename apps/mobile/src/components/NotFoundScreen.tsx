import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { NotFoundOutlined } from '@korvane/ui-kit/icons/NotFoundOutlined';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '../test-ids';
import { Page } from '../ui-kit/Page';
import { SvgContainer } from '../ui-kit/SvgContainer';

type Props = {
  title?: string;
  /** Not with children, which have the usual words above them. */
  message?: string;
  /** What can be done instead. */
  children?: ReactNode;
};

/** Stands in the place of what a link or a notice led to, and isn't there. */
export const NotFoundScreen = ({ title, message, children }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  return (
    <Page type={Page.TYPES.SCROLL}>
      <View style={styles.content} testID={TEST_IDS.NOT_FOUND_SCREEN}>
        <SvgContainer color={palette.linkActive} size={60} strokeWidth={5}>
          <NotFoundOutlined />
        </SvgContainer>
        <Typography.Headline align="center" role="heading" size="hero" style={styles.title}>
          {title ?? t('not_found:title', { type: t('shared:page') })}
        </Typography.Headline>
        <Typography align="center" color="link" style={styles.message}>
          {(!children && message) || t('not_found:message')}
        </Typography>
        {children && <View style={styles.children}>{children}</View>}
      </View>
    </Page>
  );
};

/** A fifth of the design screen. */
const TOP = 812 / 5;

const styles = RStyleSheet.create({
  content: { alignItems: 'center', marginTop: TOP, marginHorizontal: 25 },
  title: { marginTop: 30 },
  message: { maxWidth: '80%', marginTop: 30 },
  children: { alignSelf: 'stretch', alignItems: 'center', marginTop: 30 },
});
