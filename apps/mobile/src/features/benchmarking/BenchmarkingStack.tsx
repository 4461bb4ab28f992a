import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ParamsOf } from '../../navigation/route-params';
import type { ScreenDescription } from '../../navigation/screen-description';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { BenchmarkingCompareScreen } from './BenchmarkingCompareScreen';
import { BenchmarkingSearchScreen } from './BenchmarkingSearchScreen';
import { BenchmarkingContextProvider } from './benchmarking-context';

const { COMPARE, SEARCH } = ROUTE.BENCHMARKING;

const SCREENS: ScreenDescription[] = [
  { name: SEARCH, component: BenchmarkingSearchScreen },
  {
    name: COMPARE,
    component: BenchmarkingCompareScreen,
    i18nTitleKey: 'benchmarking:benchmarking',
  },
];

type Props = { route: { params?: ParamsOf<typeof ROUTE.BENCHMARKING.stack> } };

/** Compares the performance of instruments, indices and portfolios. */
export const BenchmarkingStack = makeStack(function Benchmarking({ route: { params } }: Props) {
  return (
    <BenchmarkingContextProvider instrument={params?.instrument} uuid={params?.uuid}>
      <NativeStack screens={useScreensTranslatedTitle(SCREENS)} />
    </BenchmarkingContextProvider>
  );
});
