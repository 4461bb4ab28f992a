import { useDispatch } from 'react-redux';
import { makeScreen } from '../navigation/make-screen';
import { makeStack } from '../navigation/make-stack';
import { NativeStack } from '../navigation/NativeStack';
import { ROUTE } from '../navigation/route';
import { reset } from '../navigation/service';
import { completeExplanatory } from '../start/store/tracking-slice';
import { TEST_IDS } from '../test-ids';
import { Placeholder } from './Placeholder';

/** Where the slides of the first start will be. */
const Explanatory = () => {
  const dispatch = useDispatch();
  const onPress = () => {
    reset({ index: 0, routes: [{ name: ROUTE.AUTH.stack }] });
    dispatch(completeExplanatory());
  };
  const testID = TEST_IDS.EXPLANATORY.EXPLANATORY_BUTTON;
  return (
    <Placeholder
      titleKey="explanatory:stay_ahead_headline"
      textKey="explanatory:stay_ahead_description"
      action={{ labelKey: 'shared:continue_flow', onPress, testID }}
    />
  );
};

const screens = [{ name: ROUTE.EXPLANATORY.EXPLANATORY_INFO, component: makeScreen(Explanatory) }];

export const ExplanatoryStack = makeStack(function Explanatory() {
  return <NativeStack options={{ headerShown: false }} screens={screens} />;
});
