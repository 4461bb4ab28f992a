import { usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Touchable } from '@korvane/ui-kit';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAuthPermission } from '../../../components/GuestSheet/use-auth-permission';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../../controls/SvgContainer';
import { type ShareChoice, SharePrompt } from './SharePrompt';

type Props = {
  /** Only needed outside of a portfolio's context. */
  uuid?: string;
  /** The shared part of the portfolio, for analytics: "dividends", "performance" … */
  name?: string;
  /** Called instead of opening the sheet with the options. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Lets the user share their own portfolio. Don't render it for portfolios of other users. */
export const ShareButton = ({ uuid = '', name, onPress, style, testID }: Props) => {
  const { t } = useTranslation();
  const [isOpen, open, close] = useBottomSheetControllers();
  const portfolio = usePortfolioContext().uuid || uuid;
  // After a failure, the next attempt for the same portfolio starts with the same options.
  const [failed, setFailed] = useState<{ portfolio: string; choice: ShareChoice }>();
  const press = useAuthPermission(() => (onPress ?? open)());
  const start = () => {
    setFailed(undefined);
    close();
  };
  return (
    <>
      <Touchable
        accessibilityRole="button"
        aria-label={t('dashboard:share_portfolio')}
        hitSlop={12}
        onPress={press}
        style={style}
        testID={testID}
      >
        <SvgContainer>
          <ShareOutlined />
        </SvgContainer>
      </Touchable>
      <BottomSheet onClose={close} open={isOpen} title={t('tools:share_pf')}>
        <SharePrompt
          former={failed?.portfolio === portfolio ? failed.choice : undefined}
          name={name}
          onFail={(choice) => setFailed({ portfolio, choice })}
          onShare={start}
          uuid={portfolio}
        />
      </BottomSheet>
    </>
  );
};
