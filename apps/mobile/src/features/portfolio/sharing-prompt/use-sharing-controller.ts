import { useShareDashboard } from '@korvane/portfolio';
import { DEFAULT_DASHBOARD_CARDS_ORDER, GENERIC_SHARED_DASHBOARD_PREVIEW } from '@korvane/sharing';
import { EVENTS, Logger, Toast, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { useDashboardShare } from '../../../components/share/entity-shares';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import type { SharingChoice } from './use-sharing-state';

/** What has triggered the offer, for analytics. */
export const TRIGGER = 'aggregated dashboard';

/** Controls the sheet that offers to share a portfolio, and creates the link. */
export const useSharingController = (dashboard_id: string) => {
  const [opened, open, close] = useBottomSheetControllers();
  const [shareProcessing, setProcessing] = useState(false);
  const [, getCode] = useShareDashboard(dashboard_id);
  const share = useDashboardShare({
    analytics: { event: EVENTS.DASHBOARD_SHARED, payload: { dashboard_id, source: 'prompt' } },
  });

  const shareChoice = async ({ kind, shareAbsolute, shareUsername }: SharingChoice) => {
    const payload = { covered: !shareAbsolute, covered_author: !shareUsername };
    await share({
      entityCode: () => getCode({ payload }),
      extraQuery: kind === GENERIC_SHARED_DASHBOARD_PREVIEW ? {} : { kind },
      extraAnalyticsPayload: {
        profile_shared: shareUsername,
        absolute_shared: shareAbsolute,
        trigger: TRIGGER,
        og_image: DEFAULT_DASHBOARD_CARDS_ORDER.indexOf(kind) + 1,
      },
    });
    close();
  };
  const handleShare = (choice: SharingChoice) =>
    withBusy(setProcessing, () => shareChoice(choice)).catch((error) => {
      Logger.error(error);
      Toast.error();
    });
  return { opened, open, close, shareProcessing, handleShare };
};
