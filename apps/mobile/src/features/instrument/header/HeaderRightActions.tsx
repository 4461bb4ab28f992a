/*
 * Renders the bell and the share button of an instrument's header. Both get the same instrument
 * props and share `HeaderButton` for their look and role. The bell's state comes from the
 * notification hook, while a local flag covers the time of a change.
 */
import { useInstrumentNotification } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { BellOffOutlined } from '@korvane/ui-kit/icons/BellOffOutlined';
import { BellOutlined } from '@korvane/ui-kit/icons/BellOutlined';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { EVENTS } from '@korvane/utils';
import { type ComponentProps, useState } from 'react';
import { useAuthPermission } from '../../../components/GuestSheet/use-auth-permission';
import { useShowSocialPushReminder } from '../../../components/push/use-show-push-reminder';
import { useInstrumentShare } from '../../../components/share/entity-shares';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';

type Props = { symbol: string; ticker: string | null; name: string; category: string };

/** The buttons for notifications and for sharing the instrument. */
export const HeaderRightActions = (instrument: Props) => {
  const { t } = useTranslation();
  const { symbol } = instrument;
  const share = useInstrumentShare({
    analytics: { event: EVENTS.SECURITY_SHARED, payload: { code: symbol } },
  });
  // Sharing needs a `short_name`, which the props lack, so `name` fills it.
  return (
    <>
      <Bell {...instrument} />
      <HeaderButton
        aria-label={t('shared:share')}
        onPress={() =>
          share({ entityCode: symbol, instrument: { ...instrument, short_name: instrument.name } })
        }
        style={styles.share}
        testID={TEST_IDS.SECURITY_DETAILS.SHARE_ICON}
      >
        <ShareOutlined />
      </HeaderButton>
    </>
  );
};

/** Shows whether the user gets notifications about the instrument, and switches them on or off. */
const Bell = ({ symbol, ticker, name }: Props) => {
  const { t } = useTranslation();
  const onClose = useShowSocialPushReminder();
  // An empty ticker falls back to the name just as null does, because of `||` instead of `??`.
  const { handleToggleMute, initialLoading, isSubscribed, loading } = useInstrumentNotification({
    symbol,
    ticker: ticker || name,
    toastProps: { onClose },
  });
  // Disabled during a change, so that changes can't overtake each other.
  const [isChanging, setIsChanging] = useState(false);
  // A guest who presses is asked to sign in instead, and the callback doesn't run.
  const toggle = useAuthPermission(async () => {
    setIsChanging(true);
    // The hook has shown the error already.
    await handleToggleMute().catch(() => {});
    // Reached after a failure too, since the rejection is caught above. Without that catch the
    // bell would stay disabled after the first error.
    setIsChanging(false);
  });
  // Until the first state is known there is no bell, as the crossed-out icon would claim that
  // notifications are off.
  if (initialLoading) return null;
  return (
    <HeaderButton
      accessibilityState={{ checked: Boolean(isSubscribed) }}
      aria-label={t('notifications:title')}
      disabled={loading || isChanging}
      onPress={toggle}
      testID={TEST_IDS.SECURITY_DETAILS.NOTIFICATION_BELL}
    >
      {isSubscribed ? <BellOutlined /> : <BellOffOutlined />}
    </HeaderButton>
  );
};

/**
 * Narrows the children to an icon element, which is what `SvgContainer` gets here.
 */
type ButtonProps = Omit<ComponentProps<typeof Touchable>, 'children'> & { children: IconElement };

/**
 * The props are spread last, so a caller can replace the role and the touch area of 7 around the
 * button.
 */
const HeaderButton = ({ children, ...props }: ButtonProps) => (
  <Touchable accessibilityRole="button" hitSlop={7} {...props}>
    <SvgContainer>{children}</SvgContainer>
  </Touchable>
);

const styles = RStyleSheet.create({ share: { marginLeft: 15 } });
