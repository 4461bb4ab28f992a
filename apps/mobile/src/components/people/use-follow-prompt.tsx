import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { useRoute } from '../../navigation/use-navigation';
import { LaterSheet } from '../sheets/LaterSheet';
import { FollowPrompt } from './FollowPrompt';
import type { ActedProfile } from './use-profile-actions';

/** A sheet with the actions for a profile, and a function that opens it. */
export const useFollowPrompt = ({ profile }: { profile: ActedProfile }) => {
  const { name: screen } = useRoute();
  const [isOpen, open, close] = useBottomSheetControllers();
  const prompt = (
    <LaterSheet onClose={close} open={isOpen}>
      <FollowPrompt close={close} profile={profile} screen={screen} />
    </LaterSheet>
  );
  return [prompt, open] as const;
};
