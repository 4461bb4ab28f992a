/*
 * Lays out the head of a profile: the picture with an edit button opposite it, then the full name,
 * then a line with username and country. Everything shown is derived from the profile on each
 * render, and the two presses only navigate, to the picture's preview or to the editing screen.
 * The same layout serves the user's own profile and others, with the edit button as the
 * difference.
 */
import { useLocalizeCountryWithFlag } from '@korvane/settings/countries';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Avatar } from '../../controls/Avatar';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';
import { ProfileFullName } from './ProfileFullName';
import { getSmallAvatar, type ProfileIdentity } from './person';

/**
 * The ID is needed besides the identity fields because the preview of the picture is opened by ID
 * and not by username.
 */
type Props = {
  profile: ProfileIdentity & {
    id: number;
    country?: { code: string | null; name: string | null } | null;
  };
  /** Whether it is the user's own profile. */
  isMe: boolean;
  /** Controls of a moderator for the picture. */
  moderateIcon?: ReactNode;
  /** Whether the screen is about something else, so that the name isn't its title. */
  isSection?: boolean;
};

const { MY_PROFILE_EDIT, PREVIEW_AVATAR } = ROUTE.SHARED_ROUTES.PROFILE;
const TEST = TEST_IDS.PROFILE_SCREEN;
/**
 * The separator is rendered only together with a country, so a username alone doesn't end in a
 * dot.
 */
const SEPARATOR = ' · ';

/** Picture, name, username and country of a profile. */
export const PersonalInfo = ({ isMe, isSection = false, moderateIcon, profile }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // The result is compared with an empty string below, which is the case in which the country is
  // left out.
  const country = useLocalizeCountryWithFlag(profile.country);
  // This is an empty string if the profile has no picture. The preview can still be opened then,
  // but the touch area gets a different test ID.
  const avatar = getSmallAvatar(profile);
  const at = `@${profile.username}`;
  // The picture and the moderator's controls share an inner view, so that the controls are
  // positioned at the corner of the picture and not of the whole row. The name is a heading of
  // level 1, or of level 2 if the screen is about something else.
  return (
    <View>
      <View style={styles.top}>
        <View>
          <Touchable
            accessibilityRole="imagebutton"
            aria-label={t('profile:avatar_label_capitalized')}
            onPress={() => navigate(PREVIEW_AVATAR, { id: profile.id })}
            style={styles.picture}
            testID={avatar ? TEST.AVATAR : TEST.NO_AVATAR}
          >
            <Avatar size={Avatar.SIZES.BIG} source={avatar} withOutline />
          </Touchable>
          {moderateIcon && <View style={styles.control}>{moderateIcon}</View>}
        </View>
        <View style={styles.edit}>
          {isMe && (
            <Button
              onPress={() => navigate(MY_PROFILE_EDIT)}
              size="small"
              testID={TEST.EDIT_PROFILE}
              type="outlined"
            >
              {t('profile:edit_profile')}
            </Button>
          )}
        </View>
      </View>
      <ProfileFullName
        nameProps={{ headingLevel: isSection ? 2 : 1, testID: TEST.FULL_NAME }}
        profile={profile}
        size="hero"
        style={styles.name}
      />
      <View style={styles.line}>
        <Typography
          color="secondary"
          numberOfLines={1}
          size="medium"
          style={styles.username}
          testID={TEST.USER_NAME}
        >
          {at}
        </Typography>
        {country !== '' && (
          <>
            <Typography testID={TEST.COUNTRY}>{SEPARATOR}</Typography>
            <Typography
              color="secondary"
              numberOfLines={1}
              size="medium"
              style={styles.country}
              testID={TEST.COUNTRY}
            >
              {country}
            </Typography>
          </>
        )}
      </View>
    </View>
  );
};

/**
 * The username may take at most 70% of its line, which leaves room for the country after it. The
 * country shrinks to what is left and is cut off there, so two long values still share one line.
 */
const styles = RStyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  // The top of the page would cut off an outline around the picture.
  picture: { outlineOffset: -2 },
  control: { position: 'absolute', top: 0, right: 0 },
  edit: { marginBottom: 5 },
  name: { marginTop: 6 },
  line: { flexDirection: 'row', alignItems: 'center' },
  username: { maxWidth: '70%' },
  country: { flexShrink: 1 },
});
