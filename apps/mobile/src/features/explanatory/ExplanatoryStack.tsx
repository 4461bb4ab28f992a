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

/** What somebody sees who has just installed the application. */
export const ExplanatoryStack = makeStack(function Explanatory() {
  return <NativeStack screens={screens} />;
});
