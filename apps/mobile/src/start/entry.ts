// Installs the loader for further scripts.
import 'expo';
import { countReceivedMessages } from '../components/push/app-badge';
import { openWebForm } from '../web-form/open';
import { openApplication } from './open-application';

openWebForm(() => {
  countReceivedMessages();
  openApplication();
});
