import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { FormFields } from '../controls/FormFields';
import { Page } from '../controls/Page';

type Props = {
  /** False if some of the content is as wide as the screen. */
  hasPadding?: boolean;
  onScroll?: ScrollViewProps['onScroll'];
  /** Style of the content. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** A page as high as the screen. It scrolls if a keyboard or a small window leaves less space. */
export const FormPage = ({ hasPadding = true, onScroll, style, testID, children }: Props) => (
  <Page
    contentContainerStyle={styles.content}
    hasPadding={hasPadding}
    ListHeaderComponentStyle={styles.content}
    onScroll={onScroll}
    testID={testID}
    type={Page.TYPES.SCROLL}
  >
    <View style={[styles.content, style]}>
      <FormFields>{children}</FormFields>
    </View>
  </Page>
);

const styles = RStyleSheet.create({ content: { flexGrow: 1 } });
