import { DOCUMENTS_OPTIONS } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { ListItem } from '../../controls/ListItem';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import { openURL } from '../../navigation/open-url';

const { conditions, privacy } = DOCUMENTS_OPTIONS;

/** Terms and privacy policy. Their URLs depend on the language. */
export const Documents = () => {
  const { t } = useTranslation();
  return (
    <Page hasPadding type={Page.TYPES.SCROLL}>
      {[conditions, privacy].map(({ label, url }) => (
        <ListItem key={label} label={t(label).trim()} onPress={() => openURL(t(url))} />
      ))}
    </Page>
  );
};

export const DocumentsScreen = makeScreen(Documents);
