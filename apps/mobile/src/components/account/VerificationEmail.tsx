import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { TextInput } from '../../controls/TextInput';
import { TEST_IDS } from '../../test-ids';
import { openEmailLauncher } from '../../utils/open-email-launcher';
import { FormPage } from '../FormPage';
import { InfoIcon } from './InfoIcon';
import { WriteUs } from './WriteUs';

type Props = {
  /** The address that the email was sent to. */
  email?: string;
  /** Whether a link from such an email is being checked. */
  loading?: boolean;
  isResendDisabled: boolean;
  handleResendEmail(): void;
  description: string;
  writeUsMessage?: string;
};

/** Asks the user to open the email, and offers help if none has arrived. */
export const VerificationEmail = ({
  email,
  loading = false,
  isResendDisabled,
  handleResendEmail,
  description,
  writeUsMessage = '',
}: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <FormPage style={styles.page}>
      <View />
      <View style={styles.message}>
        <InfoIcon classes={{ container: styles.icon }} />
        <Typography.Headline align="center" headingLevel={1} size="large">
          {t('auth:check_email')}
        </Typography.Headline>
        <Typography align="center">{description}</Typography>
        {email && (
          <TextInput
            aria-label={t('auth:email')}
            autoCorrect={false}
            disabled
            // Shows the whole address, so that the user can find typing errors.
            multiline={email.length > LINE}
            name="email"
            numberOfLines={Math.ceil(email.length / LINE)}
            onChange={ignore}
            sensitive
            style={styles.address}
            value={email}
          />
        )}
      </View>
      <View style={styles.actions}>
        <Button
          block
          disabled={loading}
          loading={loading}
          onPress={openEmailLauncher}
          size="large"
          testID={TEST_IDS.VERIFICATION.OPEN_EMAIL}
        >
          {t('auth:open_email')}
        </Button>
        <Button
          block
          disabled={isResendDisabled}
          onPress={handleResendEmail}
          size="large"
          testID={TEST_IDS.VERIFICATION.RESEND_BUTTON}
          type="outlined"
        >
          {t('auth:resend_email')}
        </Button>
        <View style={styles.help}>
          <Typography color="secondary" size="medium" weight="bold">
            {writeUsMessage.trim()}
          </Typography>
          <WriteUs />
        </View>
      </View>
    </FormPage>
  );
};

/** Number of characters that always fit into a line. */
const LINE = 32;

const ignore = () => {};

const useStyles = createDynamicStyles(({ palette }) => ({
  page: { justifyContent: 'space-between', gap: 24 },
  message: { gap: 12 },
  icon: { alignSelf: 'center', marginTop: 17, marginBottom: 12 },
  address: { textAlign: 'center', color: palette.inputActionText },
  actions: { gap: 12 },
  help: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 12 },
}));
