import type { RequiredAction } from '@korvane/connections';
import { ExclamationMarkCircled } from '@korvane/ui-kit/icons/ExclamationMarkCircled';
import { PauseCircled } from '@korvane/ui-kit/icons/PauseCircled';

const ICONS: Record<RequiredAction, typeof PauseCircled> = {
  unsupported: ExclamationMarkCircled,
  outdated: PauseCircled,
};

/** Returns the icon of a portfolio that isn't updated until the user does something. */
export const getRequiredActionIcon = (action: RequiredAction | null) => action && ICONS[action];
