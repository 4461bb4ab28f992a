/*
 * Lays out one cell of a grid with two columns: a title with an optional info icon, and the value
 * below it. The caller decides whether the value counts as sensitive; the title stays visible
 * either way.
 */
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { InfoHelper } from '../../../components/InfoHelper';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';

type Props = {
  title: string;
  /** Explains the title. */
  info?: string;
  /** Whether the value can be hidden together with the user's other amounts. */
  sensitive?: boolean;
  /**
   * Set on the value only, so its text doesn't include the title.
   */
  testID?: string;
  children: ReactNode;
};

/** A value with its title. */
export const Labeled = ({ title, info, sensitive = false, testID, children }: Props) => {
  const { palette } = useTheme();
  // Only a string gets the numeric typography. Other children are rendered as they are and must
  // bring their own text element, which goes for plain numbers too.
  const content =
    typeof children === 'string' ? (
      <Typography.Numeric size="medium">{children}</Typography.Numeric>
    ) : (
      children
    );
  return (
    <View style={styles.cell}>
      <View style={styles.label}>
        <Typography color="secondary" size="medium">
          {title}
        </Typography>
        {info && (
          <InfoHelper
            hitSlop={INFO_HIT_SLOP}
            iconColor={palette.textSecondary}
            iconStyle={styles.info}
            size={13}
            title={title}
          >
            {info}
          </InfoHelper>
        )}
      </View>
      <View testID={testID}>
        {sensitive ? <PortfolioSensitiveInfo sensitive>{content}</PortfolioSensitiveInfo> : content}
      </View>
    </View>
  );
};

/**
 * Extends the touch area to the left by 5, the same as the icon's margin, so it ends where the
 * title does.
 */
const INFO_HIT_SLOP = { top: 10, left: 5, right: 10, bottom: 10 };

/**
 * Two cells of 49% fill a row and leave 2% between them.
 */
const styles = RStyleSheet.create({
  cell: { width: '49%', marginBottom: 32 },
  label: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  info: { marginLeft: 5 },
});
