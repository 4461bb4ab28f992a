import { usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Touchable } from '@korvane/ui-kit';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAuthPermission } from '../../../components/GuestSheet/use-auth-permission';
import { BottomSheet } from '../../../ui-kit/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../ui-kit/BottomSheet/use-bottom-sheet-controllers';
import { SvgContainer } from '../../../ui-kit/SvgContainer';
import { type ShareChoice, SharePrompt } from './SharePrompt';

type Props = {
  /** Needed only where no portfolio is around the button. */
  uuid?: string;
  /** What of the portfolio is shown here, for the analytics: "dividends", "performance" … */
  name?: string;
  /** In place of the question what others may see. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Lets the owner of a portfolio share it. Place it only where the portfolio isn't somebody else's. */
export const ShareButton = ({ uuid = '', name, onPress, style, testID }: Props) => {
  const { t } = useTranslation();
  const [isOpen, open, close] = useBottomSheetControllers();
  const portfolio = usePortfolioContext().uuid || uuid;
  // Kept for each portfolio: another try after a failure shows no more than the first would have.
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
