import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';
import { BrokerLogoContainer, type BrokerLogoContainerProps } from './BrokerLogoContainer';

type Props = Omit<BrokerLogoContainerProps, 'picture' | 'slug'> & {
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
};

/** Shows a picture of the application instead of a logo. */
export const ImageLogoContainer = ({ image, imageStyle, ...props }: Props) => (
  <BrokerLogoContainer
    {...props}
    picture={image && <Image alt="" resizeMode="contain" source={image} style={imageStyle} />}
  />
);
