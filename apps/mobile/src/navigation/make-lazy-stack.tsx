import { provideLaterTexts } from '@korvane/translations';
import { RStyleSheet, Spinner } from '@korvane/ui-kit';
import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { makeStack } from './make-stack';

interface Source<Props extends object> {
  component?: ComponentType<Props>;
  fetch: () => Promise<void>;
}

/**
 * A stack whose code is fetched when it is first opened, or ahead of that with `prefetch`. React's
 * own `lazy` would remember a failure, and keeps what has arrived from the screen for up to 300 ms.
 */
export const makeLazyStack = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const source: Source<Props> = {
    async fetch() {
      const [component] = await Promise.all([load(), provideLaterTexts()]);
      source.component = component;
    },
  };
  const Stack = makeStack((props: Props) => <LazyStack source={source} stackProps={props} />);
  return Object.assign(Stack, {
    /** What fails here is fetched again when the stack is opened. */
    prefetch: () => source.fetch().catch(() => {}),
  });
};

type Props<StackProps extends object> = { source: Source<StackProps>; stackProps: StackProps };

const LazyStack = <StackProps extends object>({ source, stackProps }: Props<StackProps>) => {
  const [{ Stack, error }, setResult] = useState<{
    Stack?: ComponentType<StackProps>;
    error?: unknown;
  }>({ Stack: source.component });
  const isMissing = !Stack;

  useEffect(() => {
    if (!isMissing) return;
    source.fetch().then(
      () => setResult({ Stack: source.component }),
      (error) => setResult({ error }),
    );
  }, [isMissing, source]);

  if (error) throw error;
  return Stack ? <Stack {...stackProps} /> : <Waiting />;
};

const Waiting = () => (
  <View style={styles.page}>
    <Spinner />
  </View>
);

const styles = RStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
