import { IS_ANDROID } from '@korvane/platform';
import { RStyleSheet } from '@korvane/ui-kit';
import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';

/** Whether the screen draws its header itself. */
export const OwnHeaderContext = createContext(false);

type Props = { side: 'left' | 'right'; children: ReactNode };

/**
 * The buttons at one end of a native header. On Android, such a header cuts off all touches beside
 * them, so that `hitSlop` has no effect without this space.
 */
export const HeaderPart = ({ side, children }: Props) => {
  const isOwnHeader = useContext(OwnHeaderContext);
  if (!IS_ANDROID || isOwnHeader) return children;
  return <View style={styles[side]}>{children}</View>;
};

const styles = RStyleSheet.create({
  left: { paddingVertical: 12, paddingRight: 12 },
  right: { paddingVertical: 12, paddingLeft: 12 },
});
