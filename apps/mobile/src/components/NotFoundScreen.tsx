import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { NotFoundOutlined } from '@korvane/ui-kit/icons/NotFoundOutlined';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Page } from '../controls/Page';
import { SvgContainer } from '../controls/SvgContainer';
import { TEST_IDS } from '../test-ids';

type Props = {
  title?: string;
  /** Replaced by the default message if there are children. */
  message?: string;
  /** Alternatives, such as a button. */
  children?: ReactNode;
};

/** Shown if the target of a link or notification doesn't exist. */
export const NotFoundScreen = ({ title, message, children }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  return (
    <Page type={Page.TYPES.SCROLL}>
      <View style={styles.content} testID={TEST_IDS.NOT_FOUND_SCREEN}>
        <SvgContainer color={palette.linkActive} size={60} strokeWidth={5}>
          <NotFoundOutlined />
        </SvgContainer>
        <Typography.Headline align="center" headingLevel={1} size="hero" style={styles.title}>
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

/** A fifth of the height of the design screen. */
const TOP = 812 / 5;

const styles = RStyleSheet.create({
  content: { alignItems: 'center', marginTop: TOP, marginHorizontal: 25 },
  title: { marginTop: 30 },
  message: { maxWidth: '80%', marginTop: 30 },
  children: { alignSelf: 'stretch', alignItems: 'center', marginTop: 30 },
});
