import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, useTheme } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { AfterFirstScreen } from '../../components/AfterFirstScreen';
import { Swiper } from '../../components/Swiper';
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

type Props = {
  /** Whether the next screen is still loading. */
  isWaiting?: boolean;
  /** Gets the number of the visible slide, starting with one; zero if the user hasn't swiped. */
  onFinish: (counter: number) => void;
};

/** Slides that introduce the application, with a button to register. */
export const Slides = ({ isWaiting, onFinish }: Props) => {
  const { t, i18n } = useTranslation();
  const { images } = useTheme();
  const [counter, setCounter] = useState(0);

  const getPicture = (key: (typeof SLIDES)[number]['imageKey']) => {
    const pictures = images.explanatory[key];
    return pictures[i18n.language as keyof typeof pictures] ?? pictures.en;
  };

  return (
    <View style={styles.page} testID={TEST_IDS.EXPLANATORY.EXPLANATORY_INFO}>
      <View style={styles.slides}>
        <Swiper onIndexChanged={(index) => setCounter(index + 1)} paginationStyle={styles.dots}>
          {SLIDES.map(({ imageKey, ...texts }, place) => {
            const step = (
              <SwiperStep
                key={imageKey}
                {...texts}
                image={getPicture(imageKey)}
                // On a narrow screen, this cuts off the picture's sides instead of distorting it.
                resizeMode="cover"
              />
            );
            return place === 0 ? step : <AfterFirstScreen key={imageKey}>{step}</AfterFirstScreen>;
          })}
        </Swiper>
      </View>
      <View style={styles.action}>
        <Button
          block
          loading={isWaiting}
          onPress={() => onFinish(counter)}
          size="hero"
          testID={TEST_IDS.EXPLANATORY.EXPLANATORY_BUTTON}
        >
          {t('auth:sign_up')}
        </Button>
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  page: { flex: 1 },
  slides: { height: '88%' },
  dots: { bottom: 30 },
  action: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
});
