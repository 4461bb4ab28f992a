import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { Swiper } from '../../../components/Swiper';
import { getLevelsData, LEVEL_STATUS } from './levels';
import { ReferralLevelsItem } from './ReferralLevelsItem';

/** A card for each level. Starts with the next one to reach. */
export const ReferralLevels = ({ successInvites = 0 }: { successInvites?: number }) => {
  const { t } = useTranslation();
  const levels = getLevelsData({ t, successInvites });
  const next = levels.findIndex(({ status }) => status === LEVEL_STATUS.LOCKED);
  const first = next < 0 ? levels.length - 1 : next;
  return (
    <Swiper containerStyle={styles.pager} index={first} key={first} loop>
      {levels.map((level) => (
        <ReferralLevelsItem key={level.level} {...level} successInvites={successInvites} />
      ))}
    </Swiper>
  );
};

// Adds a gap between two cards while they are swiped.
const styles = RStyleSheet.create({ pager: { marginHorizontal: -4, marginBottom: 16 } });
