import { useIsMe, useKnownProfile } from '@korvane/profile';
import { getProfileSmallBackground } from '@korvane/thumbnails';
import { px2dp, px2dpH, px2dpW, RStyleSheet } from '@korvane/ui-kit';
import { Dimensions, ScrollView, View } from 'react-native';
import { Circle, G, Line, Rect, Svg } from 'react-native-svg';
import { PersonalInfo } from '../../components/people/PersonalInfo';
import { ProfileBackgroundImage } from '../../components/people/ProfileBackgroundImage';
import { ActivitySkeleton } from '../../components/post-list/ActivitySkeleton';
import { Skeleton } from '../../controls/Skeleton';

const SCREEN_WIDTH = Dimensions.get('window').width;
const HEIGHT = 378;
/** How much of the top of the drawing is cut off. */
const CUT = 60;
/** The same while avatar and name are known already, and are shown in place of their outline. */
const CUT_BELOW_NAME = 242;

/** [x, y, width, height, corner radius] on the design screen. */
const BARS = [
  [16, 188, 201, 24, 12],
  [16, 220, 40, 18, 9],
  [67, 220, 40, 18, 9],
  [16, 254, 208, 12, 6],
  [16, 280, 346, 32, 6],
  [16, 334, 80, 20, 10],
  [103, 334, 80, 20, 10],
  [193, 334, 80, 20, 10],
  [283, 334, 80, 20, 10],
] as const;

/** The outline of a profile page, below the avatar and name if these are cached. */
export const ProfileSkeleton = ({ username = '' }: { username?: string }) => {
  const isMe = useIsMe(username);
  const person = useKnownProfile(username);
  const cut = person ? CUT_BELOW_NAME : CUT;
  return (
    <ScrollView aria-busy showsVerticalScrollIndicator={false}>
      {person && (
        <>
          <ProfileBackgroundImage value={getProfileSmallBackground(person.thumbnail)} />
          <View style={styles.person}>
            <PersonalInfo isMe={isMe} profile={person} />
          </View>
        </>
      )}
      <Skeleton>
        {({ color }) => (
          <>
            <Svg aria-hidden height={px2dpH(HEIGHT - cut)} width={SCREEN_WIDTH}>
              <G fill={color} transform={`translate(0 ${-px2dpH(cut)})`}>
                <Circle cx={px2dpW(64)} cy={px2dpH(122)} r={px2dp(51)} />
                {BARS.map(([x, y, width, height, radius]) => (
                  <Rect
                    key={`${x} ${y}`}
                    height={px2dpH(height)}
                    rx={px2dp(radius)}
                    width={px2dpW(width)}
                    x={px2dpW(x)}
                    y={px2dpH(y)}
                  />
                ))}
                <Line
                  stroke={color}
                  strokeWidth={px2dp(1)}
                  x1={0}
                  x2={SCREEN_WIDTH}
                  y1={px2dpH(327)}
                  y2={px2dpH(327)}
                />
                <Rect height={1} width={SCREEN_WIDTH} x={0} y={px2dpH(361)} />
              </G>
            </Svg>
            <ActivitySkeleton color={color} />
          </>
        )}
      </Skeleton>
    </ScrollView>
  );
};

const styles = RStyleSheet.create({ person: { paddingHorizontal: 16 } });
