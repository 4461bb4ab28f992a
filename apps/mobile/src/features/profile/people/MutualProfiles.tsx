import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { Fragment } from 'react';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import type { useMutualProfiles } from './use-mutual-profiles';

type Props = {
  username: string;
  /** Undefined if there are none, or if the reader may not see them. */
  profiles: ReturnType<typeof useMutualProfiles>['data'];
  /** The title of the screen with the whole list. */
  title: string;
};

const { MUTUAL_PROFILES_LIST, PROFILE } = ROUTE.SHARED_ROUTES.PROFILE;

/** Names two followers that a member and the reader have in common, and counts the others. */
export const MutualProfiles = ({ profiles, title, username }: Props) => {
  const { t } = useTranslation();
  const { navigate, push } = useNavigation();
  if (!profiles?.count) return null;

  const named = profiles.results.slice(0, 2);
  const numPeople = profiles.count - named.length;
  const lead = `${t('profile:subscribed_to')} `;
  return (
    <Typography size="medium" style={styles.line}>
      {lead}
      {named.map((profile, index) => (
        <Fragment key={profile.id}>
          {index > 0 && ', '}
          <Typography
            accessibilityRole="link"
            onPress={() => push(PROFILE, { username: profile.username })}
            size="medium"
            weight="bold"
          >
            {profile.username}
          </Typography>
        </Fragment>
      ))}
      {numPeople > 0 && (
        <>
          {numPeople === 1 ? ' ' : ` ${t('shared:and')} `}
          <Typography
            accessibilityRole="link"
            onPress={() => navigate(MUTUAL_PROFILES_LIST, { username, headerTitle: title })}
            size="medium"
            weight="bold"
          >
            {numPeople === 1
              ? t('profile:others', { count: 1 })
              : t('profile:more_people_count', { numPeople })}
          </Typography>
        </>
      )}
    </Typography>
  );
};

const styles = RStyleSheet.create({ line: { marginBottom: 16 } });
