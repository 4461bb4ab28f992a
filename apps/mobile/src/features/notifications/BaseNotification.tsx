import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { UnreadDot } from '../../components/notifications/UnreadDot';
import { SvgContainer } from '../../ui-kit/SvgContainer';

type Props = {
  picture: ReactNode;
  children: ReactNode;
  /** Beside the rest, since they take presses of their own. */
  controls?: ReactNode;
  /** The notice stands for several events. */
  isGrouped?: boolean;
  isUnread: boolean;
  /** A press does something; otherwise only one on a part of the text may. */
  isButton: boolean;
  onPress: () => void;
};

/** One line of the notices. */
export const BaseNotification = ({
  picture,
  children,
  controls,
  isGrouped = false,
  isUnread,
  isButton,
  onPress,
}: Props) => (
  <View style={styles.row}>
    <Touchable
      accessibilityRole={isButton ? 'button' : undefined}
      accessible={isButton}
      activeOpacity={1}
      onPress={onPress}
      style={styles.notice}
    >
      <View>
        {picture}
        {isUnread && <UnreadDot style={isGrouped && styles.groupedDot} />}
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
  groupedDot: { top: 4 },
});
