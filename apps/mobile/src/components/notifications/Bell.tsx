/*
 * Renders the bell icon that leads to the notification list, with a dot on it while there is
 * something unviewed. One query supplies both the flag and its refetch function, which two hooks
 * receive so that the dot can be updated without a press. A press goes through the permission
 * hook, which gets the list's route both as the action and as a name.
 */
import { useHasUnviewedNotifications } from '@korvane/notifications';
import { useTranslation } from '@korvane/translations';
import { Touchable } from '@korvane/ui-kit';
import { BellOutlined } from '@korvane/ui-kit/icons/BellOutlined';
import { useIsFocused } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefetchWhenReopened } from '../../hooks/use-refetch-when-reopened';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';
import { UnreadDot } from './UnreadDot';

const { LIST } = ROUTE.SHARED_ROUTES.NOTIFICATIONS;

type Props = { style?: StyleProp<ViewStyle>; testID?: string };

/** Button for the notifications. A dot marks new notifications and follow requests. */
export const Bell = ({ style, testID }: Props) => {
  const { t } = useTranslation();
  const [hasUnviewed, { refetch }] = useHasUnviewedNotifications();
  useRefetchFromBackground(refetch);
  useRefetchWhenReopened(useIsFocused(), refetch);
  // The label carries the same state as the dot: a title of "Notifications" is read as
  // "Notifications, new" while something is unviewed.
  const title = t('notifications:title');
  return (
    <Touchable
      accessibilityLabel={hasUnviewed ? `${title}, ${t('shared:new')}` : title}
      accessibilityRole="button"
      activeOpacity={1}
      hitSlop={12}
      onPress={useAuthPermission(() => navigate(LIST), { name: LIST })}
      style={style}
      testID={testID}
    >
      <SvgContainer>
        <BellOutlined />
      </SvgContainer>
      {hasUnviewed && <UnreadDot />}
    </Touchable>
  );
};
