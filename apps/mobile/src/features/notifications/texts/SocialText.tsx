import { getShortFullName } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ItemProps } from '../notification-item';
import { ProfileName } from '../parts/ProfileName';
import { TimeAgo } from '../parts/TimeAgo';
import { getKindName } from './kind-name';

/** Says who has done something, and below it what. */
export const SocialText = ({ item: { created, type, user } }: ItemProps) => {
  const { t } = useTranslation();
  return (
    <>
      <ProfileName name={getShortFullName({ profile: user ?? undefined })} />
      <Typography size="medium" style={styles.text}>
        {t(`notifications:${getKindName(type)}_single`, { defaultValue: '' })}
        <TimeAgo created={created} />
      </Typography>
    </>
  );
};

const styles = RStyleSheet.create({ text: { marginRight: 10 } });
