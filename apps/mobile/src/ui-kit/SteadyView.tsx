import { View, type ViewProps } from 'react-native';

/**
 * A view whose size doesn't depend on what is in it. When that changes, a browser lays out nothing
 * else, unless the parent is a flexible box: hence the plain one around it.
 */
export const SteadyView = ({ style, ...props }: ViewProps) => (
  <View style={PLAIN}>
    <View {...props} style={[style, STEADY]} />
  </View>
);

const PLAIN: object = { display: 'block' };
const STEADY: object = { contain: 'size layout' };
