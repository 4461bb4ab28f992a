import { createDynamicStyles, Touchable } from '@korvane/ui-kit';
import { EditOutlined } from '@korvane/ui-kit/icons/EditOutlined';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';

type Props = {
  /** What the button changes, for screen readers. */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Opens a moderator's options for a part of another member's profile. */
export const ModerationIcon = ({ label, onPress, style }: Props) => {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="button"
      aria-label={label}
      onPress={onPress}
      style={[styles.badge, style]}
    >
      <SvgContainer color="white" size={16}>
        <EditOutlined />
      </SvgContainer>
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 4,
    borderRadius: 16,
    borderColor: palette.moderationIcon,
    backgroundColor: palette.linkActive,
  },
}));
