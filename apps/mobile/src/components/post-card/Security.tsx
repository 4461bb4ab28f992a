import { isNotNullish } from '@korvane/utils';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { PostBodyRecord } from './post-types';
import { SecurityLine } from './SecurityLine';
import { hasSecurityLine } from './security-line-parts';

type Props = {
  activity: Pick<PostBodyRecord, 'activity_type' | 'securities' | 'data'>;
  style?: StyleProp<ViewStyle>;
};

/** What kind of post it is and which instrument it is about, for the kinds that say so. */
export const Security = ({ activity, style }: Props) => {
  const { activity_type: type, data, securities } = activity;
  if (!hasSecurityLine(type)) return null;
  const instruments = (securities ?? []).map(({ instrument }) => instrument).filter(isNotNullish);
  return (
    <View style={style}>
      <SecurityLine data={data} instruments={instruments} type={type} />
    </View>
  );
};
