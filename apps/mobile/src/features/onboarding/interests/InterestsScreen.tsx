import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { Analytics, Logger, useMountEffect, useOneAtATime, withBusy } from '@korvane/utils';
import { StackActions } from '@react-navigation/native';
import { xor } from 'es-toolkit/array';
import { withTimeout } from 'es-toolkit/promise';
import { useState } from 'react';
import { Bold } from '../../../controls/Bold';
import { FlatList } from '../../../controls/FlatList';
import { Page } from '../../../controls/Page';
import { makeScreen } from '../../../navigation/make-screen';
import { OnboardingStatus } from '../../../navigation/redirect-to-onboarding';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { useUser } from '../../../store/selectors/user';
import { TEST_IDS } from '../../../test-ids';
import { getNextScreen } from '../next-screen';
import { ProgressStep } from '../ProgressStep';
import { ONBOARDING_TOPICS } from '../topics';
import { useCompleteOnboardingStep } from '../use-complete-onboarding-step';
import { InterestItem } from './InterestItem';

const TEST = TEST_IDS.ONBOARDING;
const INTERESTS_ITEMS_IN_ROW = 3;
/** After this time, the next step opens without an answer of the server. */
const SAVE_TIMEOUT_MS = 3000;

const Interests = () => {
  const { t } = useTranslation();
  const { dispatch, ifStillHere } = useNavigation();
  const completeStep = useCompleteOnboardingStep();
  const once = useOneAtATime();
  const [isSaving, setSaving] = useState(false);
  const known = useUser()?.tags ?? [];
  const [picked, setPicked] = useState<readonly string[]>();
  // Includes stored tags that aren't among the topics below, so that they aren't lost.
  const tags = [...(picked ?? known)];
  useMountEffect(() => Analytics.log(Analytics.EVENTS.ONBOARDING_OPENED));

  const goOn = async () => {
    const save = () => completeStep(OnboardingStatus.PICK_INTERESTS, { user: { tags } });
    const reached = await withTimeout(save, SAVE_TIMEOUT_MS).catch(Logger.error);
    // The onboarding was finished on another device, so `OnboardingStack` leaves it.
    if (reached === OnboardingStatus.COMPLETE) return;
    ifStillHere(dispatch)(
      reached
        ? StackActions.replace(getNextScreen(reached))
        : // The next step saves the interests that couldn't be saved here.
          StackActions.replace(ROUTE.ONBOARDING.PROFILE_CREATION, { tags }),
    );
  };

  return (
    <Page hasPadding style={styles.page} testID={TEST.SELECT_INTERESTS_SCREEN}>
      <ProgressStep step={1} />
      <Typography.Headline headingLevel={1}>{t('onboarding:interests_title')}</Typography.Headline>
      <Bold i18nKey="onboarding:interests_subheader" parentProps={{ size: 'large' }} />
      <FlatList
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.rows}
        data={ONBOARDING_TOPICS}
        extraData={tags}
        keyExtractor={({ name }) => name}
        numColumns={INTERESTS_ITEMS_IN_ROW}
        renderItem={({ item }) => (
          <InterestItem
            {...item}
            disabled={isSaving}
            handleChange={(name) => setPicked(xor(tags, [name]))}
            isChecked={tags.includes(item.name)}
          />
        )}
        style={styles.list}
        testID={TEST.SELECT_INTERESTS_CHECKBOX_GROUP}
      />
      <Button
        block
        disabled={tags.length === 0}
        loading={isSaving}
        onPress={() => once(() => withBusy(setSaving, goOn))}
        size="large"
        testID={TEST_IDS.COMMON_BUTTONS.NEXT}
      >
        {t('shared:continue')}
      </Button>
    </Page>
  );
};

export const InterestsScreen = makeScreen(Interests);

const styles = RStyleSheet.create({
  page: { gap: 16 },
  list: { flex: 1 },
  rows: { gap: 8 },
  row: { gap: 8 },
});
