import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { UnreadDot } from '../../components/notifications/UnreadDot';
import { ROW_OUTLINE } from '../../controls/page-layout';
import { SvgContainer } from '../../controls/SvgContainer';

type Props = {
  picture: ReactNode;
  children: ReactNode;
  /** Buttons with actions of their own, beside the part that can be pressed as a whole. */
  controls?: ReactNode;
  /** Whether the notification combines several events. */
  isGrouped?: boolean;
  isUnread: boolean;
  /** Whether a press on the row does something. Otherwise only links in the text do. */
  isButton: boolean;
  onPress: () => void;
};

/** One row of the notifications. */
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
  // The focus outline surrounds the notification only, without the controls beside it.
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 16 },
  notice: {
    ...ROW_OUTLINE,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
  },
  text: { flex: 1, marginLeft: 10, marginRight: 5 },
  groupedDot: { top: 4 },
});
