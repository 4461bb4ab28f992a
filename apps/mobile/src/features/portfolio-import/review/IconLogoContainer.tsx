import { createDynamicStyles } from '@korvane/ui-kit';
import { FileTextOutlined } from '@korvane/ui-kit/icons/FileTextOutlined';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';
import { BrokerLogoContainer, type BrokerLogoContainerProps } from './BrokerLogoContainer';

type Props = Omit<BrokerLogoContainerProps, 'picture'> & {
  icon?: ComponentProps<typeof SvgContainer>['children'];
};

const FILE = <FileTextOutlined />;

/** Shows an icon if the source has no logo. */
export const IconLogoContainer = ({ icon = FILE, ...props }: Props) => {
  const styles = useStyles();
  return (
    <BrokerLogoContainer
      {...props}
      picture={
        <View style={styles.circle}>
          <SvgContainer size={38}>{icon}</SvgContainer>
        </View>
      }
    />
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  circle: {
    width: 88,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 44,
    backgroundColor: palette.pdfImportFileIconBackground,
  },
}));
