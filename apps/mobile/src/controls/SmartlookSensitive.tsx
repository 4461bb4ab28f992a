import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { flex?: boolean; isSensitive?: boolean };

/** Marks content that must not be visible in recordings of a session. */
export const SmartlookSensitive = ({ flex = false, style, ...props }: Props) => (
  <View {...props} style={[flex && { flex: 1, alignSelf: 'stretch' }, style]} />
);
