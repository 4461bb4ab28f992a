/*
 * Checks whether a post's type has an instrument line and, if so, collects the instruments from
 * its securities for `SecurityLine`.
 */
import { isNotNullish } from '@korvane/utils';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { PostBodyRecord } from './post-types';
import { SecurityLine } from './SecurityLine';
import { hasSecurityLine } from './security-line-parts';

type Props = {
  activity: Pick<PostBodyRecord, 'activity_type' | 'securities' | 'data'>;
  style?: StyleProp<ViewStyle>;
};

/** The first line of a post about an instrument. Posts of other types have none. */
export const Security = ({ activity, style }: Props) => {
  const { activity_type: type, data, securities } = activity;
  if (!hasSecurityLine(type)) return null;
  // Securities without an instrument are dropped. The list may end up empty, and the line is
  // rendered even then.
  const instruments = (securities ?? []).map(({ instrument }) => instrument).filter(isNotNullish);
  return (
    <View style={style}>
      <SecurityLine data={data} instruments={instruments} type={type} />
    </View>
  );
};
