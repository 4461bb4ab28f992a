import { Dimensions, type NativeScrollEvent } from 'react-native';

type Scroll = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>;

/** Whether the end of a list is less than `threshold` window heights below the visible part. */
export const needFetchMore = (
  { layoutMeasurement, contentOffset, contentSize }: Scroll,
  threshold = 0.5,
): boolean =>
  layoutMeasurement.height + contentOffset.y >=
  contentSize.height - threshold * Dimensions.get('window').height;
