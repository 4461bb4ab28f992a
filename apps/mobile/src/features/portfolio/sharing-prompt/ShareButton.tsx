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
  // Kept for each portfolio, so that a second attempt starts with the same options.
  const [choices, setChoices] = useState<Record<string, ShareChoice>>({});
  const press = useAuthPermission(() => (onPress ?? open)());
  const keep = (choice: ShareChoice) => {
    setChoices({ ...choices, [portfolio]: choice });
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
        <SharePrompt former={choices[portfolio]} name={name} onShare={keep} uuid={portfolio} />
      </BottomSheet>
    </>
  );
};
