import { useTransactionForNotification } from '@korvane/notifications';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { px2dp, RStyleSheet } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { KorvaneLogo } from '@korvane/ui-kit/icons/KorvaneLogo';
import { type ImageStyle, View } from 'react-native';
import { SecurityLogo } from '../../../components/Instrument/SecurityLogo';
import { useLogo } from '../../../components/Instrument/use-instrument';
import { AvatarWithReaction } from '../../../components/reactions/AvatarWithReaction';
import { Avatar } from '../../../controls/Avatar';
import type { ItemProps, NotificationItem } from '../notification-item';
import { ImagePair } from './ImagePair';

export const SenderPicture = ({ item: { reactionType, user } }: ItemProps) => (
  <AvatarWithReaction reactionType={reactionType} source={getProfileSmallAvatar(user?.thumbnail)} />
);

export const SendersPicture = ({ item: { count, senders } }: ItemProps) => {
  const [first, second] = (senders ?? []).map(({ thumbnail }) => getProfileSmallAvatar(thumbnail));
  if (count === 1) return <Avatar source={first} />;
  return (
    <ImagePair first={first} second={second}>
      {({ index, source, style }) => <Avatar key={index} source={source} style={style} />}
    </ImagePair>
  );
};

/** The sender's picture of messages from Korvane itself. */
export const ServicePicture = () => (
  <View style={styles.service}>
    <KorvaneLogo color={CoreColor.BLACK} height={px2dp(22)} width={px2dp(14)} />
  </View>
);

type InstrumentProps = Pick<NotificationItem, 'transaction'> & { style?: ImageStyle };

const InstrumentPicture = ({ style, transaction }: InstrumentProps) => {
  const { logo, logo_dark } = transaction?.instrument ?? {};
  return <SecurityLogo size="large" source={useLogo(logo, logo_dark)} style={style} />;
};

export const TransactionPicture = ({ item: { transaction } }: ItemProps) => (
  <InstrumentPicture transaction={transaction} />
);

const BookedPicture = ({ id, style }: { id: number; style: ImageStyle }) => {
  const [transaction] = useTransactionForNotification(id);
  return <InstrumentPicture style={style} transaction={transaction} />;
};

export const TransactionsPicture = ({ item: { data } }: ItemProps) => {
  const [first, second] = data?.items ?? [];
  return (
    <ImagePair first={first?.id} second={second?.id}>
      {({ index, source = 0, style }) => <BookedPicture id={source} key={index} style={style} />}
    </ImagePair>
  );
};

const styles = RStyleSheet.create({
  service: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: CoreColor.GRAY_100,
  },
});
