import { Dimensions, type NativeScrollEvent } from 'react-native';

type Scroll = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>;

/** Whether a list ends within so many window heights below what is visible. */
export const needFetchMore = (
  { layoutMeasurement, contentOffset, contentSize }: Scroll,
  threshold = 0.5,
): boolean =>
  layoutMeasurement.height + contentOffset.y >=
  contentSize.height - threshold * Dimensions.get('window').height;
