import { useTranslation } from '@korvane/translations';
import { Button, IS_BELOW_32_ANDROID, RStyleSheet, useTheme } from '@korvane/ui-kit';
import { Analytics } from '@korvane/utils';
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AfterFirstScreen } from '../../components/AfterFirstScreen';
import { PushActivationSource } from '../../components/push/activation-source';
import { register } from '../../components/push/registration';
import { Swiper } from '../../components/Swiper';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { navigationRef } from '../../navigation/service';
import { completeExplanatory } from '../../store/tracking-slice';
import { TEST_IDS } from '../../test-ids';
import { SwiperStep } from './SwiperStep';

const SLIDES = [
  {
    label: 'explanatory:stay_ahead_headline',
    subtitle: 'explanatory:stay_ahead_description',
    imageKey: 'stayAhead',
  },
  {
    label: 'explanatory:all_investments_headline',
    subtitle: 'explanatory:all_investments_description',
    imageKey: 'allInvestments',
  },
  {
    label: 'explanatory:more_insights_headline',
    subtitle: 'explanatory:more_insights_description',
    imageKey: 'moreInsights',
  },
  {
    label: 'explanatory:better_together_headline',
    subtitle: 'explanatory:better_together_description',
    imageKey: 'betterTogether',
  },
] as const;

const Explanatory = () => {
  const { t, i18n } = useTranslation();
  const { images } = useTheme();
  const dispatch = useDispatch();
  /** The slide in sight, counted from one; zero until one was turned. */
  const [counter, setCounter] = useState(0);

  const getPicture = (key: (typeof SLIDES)[number]['imageKey']) => {
    const pictures = images.explanatory[key];
    return pictures[i18n.language as keyof typeof pictures] ?? pictures.en;
  };
  const finish = () => {
    const { ONBOARDING_STEP_FINISHED } = Analytics.EVENTS;
    Analytics.log(ONBOARDING_STEP_FINISHED, { step: `opening.${counter}`, result: null });
    // Later versions of Android ask at a better moment.
    if (IS_BELOW_32_ANDROID) {
      register({ source: PushActivationSource.ONBOARDING, onCompleted: navigateNext });
    } else navigateNext();
    dispatch(completeExplanatory());
  };

  return (
    <View style={styles.page} testID={TEST_IDS.EXPLANATORY.EXPLANATORY_INFO}>
      <View style={styles.slides}>
        <Swiper onIndexChanged={(index) => setCounter(index + 1)} paginationStyle={styles.dots}>
          {SLIDES.map(({ imageKey, ...texts }, place) => {
            const step = <SwiperStep key={imageKey} {...texts} image={getPicture(imageKey)} />;
            return place === 0 ? step : <AfterFirstScreen key={imageKey}>{step}</AfterFirstScreen>;
          })}
        </Swiper>
      </View>
      <View style={styles.action}>
        <Button block onPress={finish} size="hero" testID={TEST_IDS.EXPLANATORY.EXPLANATORY_BUTTON}>
          {t('auth:sign_up')}
        </Button>
      </View>
    </View>
  );
};

/** On to the welcome, from which nothing leads back to the slides. */
export const navigateNext = () =>
  navigationRef.current?.resetRoot({
    index: 0,
    routes: [{ name: ROUTE.AUTH.stack, params: { screen: ROUTE.AUTH.WELCOME } }],
  });

export const ExplanatoryScreen = makeScreen(Explanatory);

const styles = RStyleSheet.create({
  page: { flex: 1 },
  slides: { height: '88%' },
  dots: { bottom: 30 },
  action: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
});
