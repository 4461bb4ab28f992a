/*
 * Holds the default look and words for each type of toast and picks them by type. The type
 * 'network' has no entry of its own: the connection decides between 'online' and 'offline'.
 */
import type { TextKey } from '@korvane/translations';
import { CheckOutlined } from '@korvane/ui-kit/icons/CheckOutlined';
import { FlagOutlined } from '@korvane/ui-kit/icons/FlagOutlined';
import { WifiOffOutlined } from '@korvane/ui-kit/icons/WifiOffOutlined';
import { WifiOutlined } from '@korvane/ui-kit/icons/WifiOutlined';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import type { ExtendedToastType, ToastOptions } from '@korvane/utils';
import { TEST_IDS } from '../../test-ids';

/** The defaults of a type of toast. */
type Kind = Pick<ToastOptions, 'color' | 'icon' | 'testID'> & {
  titleKey?: TextKey;
  textKey?: TextKey;
  /** Doesn't show how much time is left. */
  hidesTime?: boolean;
};

/**
 * The `Record` makes a new toast type fail to compile until it has an entry here. An entry may
 * leave out its keys, as `report` does, and then shows just the title and text given with the
 * toast.
 */
const KINDS: Record<Exclude<ExtendedToastType, 'network'> | 'online' | 'offline', Kind> = {
  success: {
    titleKey: 'shared:success',
    textKey: 'shared:success',
    icon: <CheckOutlined />,
    color: 'green',
  },
  error: {
    titleKey: 'shared:error',
    textKey: 'validations:standard_error',
    icon: <XOutlined />,
    color: 'red',
    testID: TEST_IDS.MODALS.TOAST_ERROR,
  },
  report: {
    icon: <FlagOutlined />,
    color: 'blue',
    testID: TEST_IDS.MODALS.TOAST_REPORT,
    hidesTime: true,
  },
  online: { titleKey: 'errors:online', icon: <WifiOutlined /> },
  offline: { titleKey: 'errors:offline', icon: <WifiOffOutlined /> },
};

/**
 * A network toast that doesn't tell `isConnected` counts as offline.
 */
export const getKind = (type: ExtendedToastType, isConnected = false) => {
  if (type === 'network') return KINDS[isConnected ? 'online' : 'offline'];
  return KINDS[type];
};
