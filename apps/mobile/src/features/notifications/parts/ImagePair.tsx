import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type ImageStyle, View } from 'react-native';

type Picture<Source> = { source: Source; index: 0 | 1; style: ImageStyle };

type Props<Source> = {
  first: Source;
  second: Source;
  children: (picture: Picture<Source>) => ReactNode;
};

/** Two round pictures that overlap. */
export const ImagePair = <Source,>({ first, second, children }: Props<Source>) => (
  <View style={styles.box}>
    {children({ source: first, index: 0, style: styles.first })}
    {children({ source: second, index: 1, style: styles.second })}
  </View>
);

const ROUND = { position: 'absolute', width: 37, height: 37, borderRadius: 100 } as const;

const styles = RStyleSheet.create({
  box: { width: 40, height: 40, marginRight: 5, zIndex: 0 },
  first: { ...ROUND, top: -6, zIndex: 1 },
  second: { ...ROUND, top: 6, right: -6, zIndex: 2 },
});
