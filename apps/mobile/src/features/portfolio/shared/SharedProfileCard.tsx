import { createDynamicStyles } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { PersonalInfo } from '../../../components/people/PersonalInfo';
import { ProfileBackgroundImage } from '../../../components/people/ProfileBackgroundImage';
import { ProfileDescription } from '../../../components/people/ProfileDescription';
import { getSmallBackground } from '../../../components/people/person';

type Props = {
  profile: ComponentProps<typeof PersonalInfo>['profile'] & { description?: string | null };
};

/** Shows the owner of a shared portfolio. */
export const SharedProfileCard = ({ profile }: Props) => {
  const styles = useStyles();
  return (
    <View>
      <ProfileBackgroundImage value={getSmallBackground(profile)} />
      <View style={styles.info}>
        <PersonalInfo isMe={false} isSection profile={profile} />
        {profile.description ? <ProfileDescription description={profile.description} /> : null}
      </View>
      <View style={styles.end} />
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  info: { padding: 16, paddingTop: 0 },
  end: { height: 1, backgroundColor: palette.profileBackground },
}));
