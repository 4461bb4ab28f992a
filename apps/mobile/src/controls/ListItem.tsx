/*
 * Draws a row with an optional icon, a label above an optional description, and an optional text
 * and icon at the right. The left part takes the free width, so the right part stays at the edge.
 * Whether `onPress` is given decides if the row acts as a button or is a plain view.
 */
import {
  DEFAULT_ACTIVE_OPACITY,
  RStyleSheet,
  type SvgContainerProps,
  Touchable,
  Typography,
} from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { ROW_OUTLINE } from './page-layout';
import { SvgContainer } from './SvgContainer';

type IconElement = SvgContainerProps['children'];

/**
 * Created once, so that all rows without a `rightIcon` share the same element.
 */
const CHEVRON = <ChevronRightOutlined />;

type Props = {
  label: string;
  /** A second line. */
  description?: string;
  icon?: IconElement;
  /** The colour of the icon; also of the label, if that has none of its own. */
  color?: ColorValue;
  labelColor?: ColorValue;
  /**
   * Gets the label as its children and must apply the `style` it receives, or `color` and
   * `labelColor` have no effect on the label.
   */
  LabelComponent?: ComponentType<ComponentProps<typeof Typography>>;
  /**
   * On by default, even without `onPress`, so a row that leads nowhere has to pass `false`.
   */
  withChevron?: boolean;
  /** A text before the chevron, which is then always shown. */
  labelChevron?: string;
  /**
   * Takes the place of the chevron and follows its rule: with `withChevron={false}` and no
   * `labelChevron`, it isn't drawn either.
   */
  rightIcon?: IconElement;
  onPress?: () => void;
  activeOpacity?: number;
  /** At the end of the row. */
  children?: ReactNode;
  classes?: { container?: StyleProp<ViewStyle> };
  testID?: string;
};

/** A row of a menu or of the settings. */
export const ListItem = ({
  label,
  description,
  icon,
  color,
  labelColor = color,
  LabelComponent = Typography,
  withChevron = true,
  labelChevron,
  rightIcon = CHEVRON,
  onPress,
  activeOpacity = DEFAULT_ACTIVE_OPACITY,
  children,
  classes,
  testID,
}: Props) => {
  const Row = onPress ? Touchable : View;
  // Undefined without `onPress`, and then the spread below adds nothing: the plain `View` gets no
  // button role.
  const press = onPress && { activeOpacity, onPress, role: 'button' as const };
  return (
    <Row {...press} style={[styles.row, classes?.container]} testID={testID}>
      <View style={styles.left}>
        {icon && (
          <View style={styles.icon}>
            <SvgContainer color={color}>{icon}</SvgContainer>
          </View>
        )}
        <View style={styles.texts}>
          <LabelComponent style={Boolean(labelColor) && { color: labelColor }} weight="bold">
            {label}
          </LabelComponent>
          {Boolean(description) && (
            <Typography.Headline color="secondary" size="small">
              {description}
            </Typography.Headline>
          )}
        </View>
      </View>
      {(withChevron || Boolean(labelChevron)) && (
        <View style={styles.right}>
          {Boolean(labelChevron) && (
            <Typography.Headline color="secondary" size="small" style={styles.labelChevron}>
              {labelChevron}
            </Typography.Headline>
          )}
          <SvgContainer>{rightIcon}</SvgContainer>
        </View>
      )}
      {children}
    </Row>
  );
};

/**
 * `ROW_OUTLINE` is spread first, so the properties after it win where both set the same one.
 */
const styles = RStyleSheet.create({
  row: {
    ...ROW_OUTLINE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    minHeight: 64,
  },
  left: { flexDirection: 'row', alignItems: 'center', flex: 1 },
  icon: { marginRight: 18 },
  texts: { flex: 1 },
  right: { flexDirection: 'row', alignItems: 'center', marginLeft: 12 },
  labelChevron: { marginRight: 12 },
});
