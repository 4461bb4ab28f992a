import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FormFields } from '../ui-kit/FormFields';
import { KeyboardAvoiding } from '../ui-kit/KeyboardAvoiding';
import { Page } from '../ui-kit/Page';

type Props = {
  /** False where something on the page is as wide as the screen. */
  hasPadding?: boolean;
  /** For what is on the page. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** As high as the screen; it scrolls where a keyboard or a small window leaves too little room. */
export const FormPage = ({ hasPadding = true, style, testID, children }: Props) => (
  <KeyboardAvoiding behavior="padding" style={styles.screen}>
    <Page
      contentContainerStyle={styles.content}
      hasPadding={hasPadding}
      ListHeaderComponentStyle={styles.content}
      testID={testID}
      type={Page.TYPES.SCROLL}
    >
      <View style={[styles.content, style]}>
        <FormFields>{children}</FormFields>
      </View>
    </Page>
  </KeyboardAvoiding>
);

const styles = RStyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
});
