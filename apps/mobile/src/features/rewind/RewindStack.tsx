import { useTranslation } from '@korvane/translations';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import { RewindScreen } from './RewindScreen';
import { useReviewPeriod } from './review-period';

/** The stack of the yearly review. */
export const RewindStack = makeStack(function Rewind() {
  const { t } = useTranslation();
  const year = useReviewPeriod()?.endDate.slice(0, 4);
  return (
    <NativeStack
      screens={[
        {
          name: ROUTE.REWIND.SHARE,
          component: RewindScreen,
          options: { title: t('rewind:page_title', { year }) },
        },
      ]}
    />
  );
});
