import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SvgContainer } from '../controls/SvgContainer';
import { FakeProgressBar } from './FakeProgressBar';

type Props = {
  icon: IconElement;
  title: string;
  text: string;
  color?: ComponentProps<typeof FakeProgressBar>['color'];
};

/** Tells the user what the application is doing, with a progress bar. */
export const ProgressMessage = ({ icon, title, text, color }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.message}>
      <View style={styles.icon}>
        <SvgContainer>{icon}</SvgContainer>
      </View>
      <Typography.Headline align="center" size="large">
        {title}
      </Typography.Headline>
      <Typography align="center" size="medium">
        {text}
      </Typography>
      <FakeProgressBar color={color} label={title} percent={90} style={styles.progress} />
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  message: { alignItems: 'center', gap: 12 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: 32,
    backgroundColor: palette.legacyWidgetBackground,
  },
  progress: { width: 140, marginTop: 12 },
}));
