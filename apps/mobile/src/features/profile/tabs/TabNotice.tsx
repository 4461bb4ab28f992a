/*
 * Translates one key and shows it as a subtitle inside a CollapsibleScrollView, so that a tab
 * without a list still has scrollable content.
 */
import { type TextKey, useTranslation } from '@korvane/translations';
import { CollapsibleScrollView } from '../../../controls/TabView/CollapsibleScrollView';
import { ProfileTabNoData } from './ProfileTabNoData';

/** A text in place of a tab's list. */
export const TabNotice = ({ textKey }: { textKey: TextKey }) => {
  const { t } = useTranslation();
  return (
    <CollapsibleScrollView>
      <ProfileTabNoData subtitle={t(textKey)} />
    </CollapsibleScrollView>
  );
};
