import { browserStyle } from '@korvane/ui-kit';
import { View, type ViewProps } from 'react-native';

/**
 * A view whose size doesn't depend on its content. If the content changes, the browser needs no new
 * layout of the rest. This doesn't work directly inside a flexbox, hence the block around it.
 */
export const SteadyView = ({ style, ...props }: ViewProps) => (
  <View style={BLOCK}>
    <View {...props} style={[style, STEADY]} />
  </View>
);

const BLOCK = browserStyle({ display: 'block' });
const STEADY = browserStyle({ contain: 'size layout' });
