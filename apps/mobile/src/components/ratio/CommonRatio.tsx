import { IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { ProgressBar, px2dp, RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { formatPercent } from '@korvane/utils';
import {
  type ComponentProps,
  type ComponentType,
  Fragment,
  type KeyboardEvent,
  memo,
  type ReactNode,
} from 'react';
import { View } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { TEST_IDS } from '../../test-ids';
import { SecurityLogo } from '../Instrument/SecurityLogo';
import type { LogoSource } from '../Instrument/use-instrument';
import { CoverWrapper } from '../SensitiveInfo';
import { useLongPress } from './use-long-press';

/**
 * Space below each row, for lists that remove it after the last one.
 * @public
 */
export const RATIO_GAP = px2dp(30);

type TouchableProps = ComponentProps<typeof Touchable>;

type Props = Omit<TouchableProps, 'children' | 'onPressOut'> & {
  /** From 0 to 1. */
  ratio: number;
  name: string;
  coloredDot?: string;
  /** Null shows the default image. Undefined shows no logo. */
  logoSrc?: LogoSource;
  /** Null reserves the space, so that the row is aligned with rows that have an icon. */
  chevron?: ComponentProps<typeof SvgContainer>['children'] | null;
  onLongPressRelease?: TouchableProps['onLongPress'];
  /** Whether the ratio is hidden. */
  covered?: boolean;
  /** Wraps the percentage. */
  RatioWrapper?: ComponentType<{ children: ReactNode }>;
  /** Shown to the right of the bar. */
  children?: ReactNode;
};

/** A name with its ratio, as a percentage and as a bar. */
export const CommonRatio = memo(
  ({
    ratio,
    name,
    coloredDot,
    logoSrc,
    chevron,
    onPress,
    onLongPress,
    onLongPressRelease,
    covered = false,
    RatioWrapper = Fragment,
    style,
    children,
    ...props
  }: Props) => {
    const { i18n } = useTranslation();
    const longPress = useLongPress(onLongPress ?? undefined, onLongPressRelease ?? undefined);
    return (
      <Touchable
        // Not a button, because it may contain elements that can be pressed themselves.
        accessibilityRole={onPress ? 'link' : undefined}
        activeOpacity={1}
        disabled={covered}
        focusable={Boolean(onPress)}
        {...KEYS}
        {...props}
        {...longPress}
        onPress={onPress}
        style={[styles.row, style]}
      >
        {coloredDot && <View style={[styles.dot, { backgroundColor: coloredDot }]} />}
        {logoSrc !== undefined && (
          <SecurityLogo size="large" source={logoSrc} style={styles.logo} />
        )}
        <View style={styles.ratio} testID={TEST_IDS.RATIO}>
          <View style={styles.texts}>
            <Typography.Headline numberOfLines={1} size="medium" style={styles.name}>
              {name}
            </Typography.Headline>
            <RatioWrapper>
              <CoverWrapper covered={covered}>
                <Typography.Numeric align="right" size="medium" style={styles.percent}>
                  {formatPercent(ratio, { locale: i18n.language })}
                </Typography.Numeric>
              </CoverWrapper>
            </RatioWrapper>
          </View>
          <View style={styles.second}>
            <View style={styles.bar}>
              <CoverWrapper covered={covered} height={10} width={187}>
                <ProgressBar percent={ratio * 100} />
              </CoverWrapper>
            </View>
            {children}
          </View>
        </View>
        {chevron && !covered && <SvgContainer style={styles.chevron}>{chevron}</SvgContainer>}
        {chevron === null && <View style={styles.noChevron} />}
      </Touchable>
    );
  },
);

/** Presses the row with the Enter key, which browsers support only for links with an address. */
const pressByEnter = ({ currentTarget, key, repeat, target }: KeyboardEvent<HTMLElement>) => {
  if (key === 'Enter' && !repeat && target === currentTarget) currentTarget.click();
};

const KEYS: object = IS_WEB ? { onKeyDownCapture: pressByEnter } : {};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', marginBottom: 30 },
  dot: { width: 10, height: 10, marginRight: 16, borderRadius: 10 },
  logo: { marginRight: 16 },
  ratio: { flex: 1, minWidth: 0 },
  texts: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: 4 },
  name: { flex: 1 },
  percent: { flexShrink: 0, minWidth: 40, marginLeft: 5 },
  second: { flexDirection: 'row', alignItems: 'center' },
  bar: { flex: 5, marginRight: 4 },
  chevron: { marginLeft: 8 },
  noChevron: { width: 32 },
});
