import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import { ExplanatoryScreen } from './ExplanatoryScreen';

const screens = [
  {
    name: ROUTE.EXPLANATORY.EXPLANATORY_INFO,
    component: ExplanatoryScreen,
    options: { headerShown: false },
  },
];

/** The introduction after the first start. */
export const ExplanatoryStack = makeStack(function Explanatory() {
  return <NativeStack screens={screens} />;
});
