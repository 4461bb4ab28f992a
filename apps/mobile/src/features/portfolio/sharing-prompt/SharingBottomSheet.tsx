import { useTranslation } from '@korvane/translations';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { SharingCardsPrompt } from './SharingCardsPrompt';
import type { Preview } from './use-second-dashboard-previews';
import type { SharingChoice } from './use-sharing-state';

type Props = {
  opened: boolean;
  onClose: () => void;
  previews: readonly Preview[];
  handleShare: (choice: SharingChoice) => void;
  processing: boolean;
};

export const SharingBottomSheet = ({
  opened,
  onClose,
  previews,
  handleShare,
  processing,
}: Props) => {
  const { t } = useTranslation();
  return (
    <BottomSheet
      // Swiping through the pictures doesn't move the sheet.
      activeOffsetX={[-999, 999]}
      activeOffsetY={[-5, 5]}
      onClose={onClose}
      open={opened}
      renderHeader={renderNothing}
      title={t('dashboard:sharing_portfolio_title')}
    >
      {previews.length > 0 && (
        <SharingCardsPrompt onShare={handleShare} pending={processing} previews={previews} />
      )}
    </BottomSheet>
  );
};

const renderNothing = () => null;
