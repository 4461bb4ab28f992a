import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IndicatorFilled } from '../../ui-kit/IndicatorFilled';
import { SvgContainer } from '../../ui-kit/SvgContainer';

type Props = {
  picture: ReactNode;
  children: ReactNode;
  /** Beside the rest, since they take presses of their own. */
  controls?: ReactNode;
  /** It stands for several events. */
  isGrouped?: boolean;
  isUnread: boolean;
  /** A press leads somewhere; otherwise only a part of the text may. */
  isLeading: boolean;
  onPress: () => void;
};

/** One line of the notices. */
export const BaseNotification = ({
  picture,
  children,
  controls,
  isGrouped = false,
  isUnread,
  isLeading,
  onPress,
}: Props) => (
  <View style={styles.row}>
    <Touchable
      accessibilityRole={isLeading ? 'button' : undefined}
      accessible={isLeading}
      activeOpacity={1}
      onPress={onPress}
      style={styles.notice}
    >
      <View>
        {picture}
        {isUnread && (
          <SvgContainer style={[styles.dot, isGrouped && styles.groupedDot]}>
            <IndicatorFilled />
          </SvgContainer>
        )}
      </View>
      <View style={styles.text}>{children}</View>
      {isGrouped && (
        <SvgContainer>
          <ChevronRightOutlined />
        </SvgContainer>
      )}
    </Touchable>
    {controls}
  </View>
);

const styles = RStyleSheet.create({
  // A keyboard's focus is drawn around the notice, and not over what stands beside it.
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 16 },
  notice: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  text: { flex: 1, marginLeft: 10, marginRight: 5 },
  dot: { position: 'absolute', top: -4, right: -12, zIndex: 5 },
  groupedDot: { top: 4 },
});
