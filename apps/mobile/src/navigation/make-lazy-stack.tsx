import { provideLaterTexts } from '@korvane/translations';
import { RStyleSheet, Spinner } from '@korvane/ui-kit';
import { type ComponentType, type LazyExoticComponent, lazy, Suspense, useState } from 'react';
import { View } from 'react-native';
import { makeStack } from './make-stack';

type Source = { newest: LazyExoticComponent<ComponentType<object>> };

/**
 * A stack whose code is fetched when it is first opened. Where that fails, trying again fetches it
 * again; `lazy` alone would remember the failure.
 */
export const makeLazyStack = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const create = (): Source['newest'] =>
    lazy(async () => {
      try {
        const [component] = await Promise.all([load(), provideLaterTexts()]);
        return { default: component as ComponentType<object> };
      } catch (error) {
        source.newest = create();
        throw error;
      }
    });
  const source: Source = { newest: create() };
  return makeStack((props: Props) => <LazyStack {...props} source={source} />);
};

const LazyStack = ({ source, ...props }: { source: Source }) => {
  const [Stack] = useState(() => source.newest);
  return (
    <Suspense fallback={<Waiting />}>
      <Stack {...props} />
    </Suspense>
  );
};

const Waiting = () => (
  <View style={styles.page}>
    <Spinner />
  </View>
);

const styles = RStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
