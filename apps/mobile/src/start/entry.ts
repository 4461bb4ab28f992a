import './fetch-texts';

import { registerRootComponent } from 'expo';
import { countReceivedMessages } from '../components/push/app-badge';
import { openWebForm } from '../web-form/open';
import { HeadlessApp } from './HeadlessApp';

if (!openWebForm()) {
  countReceivedMessages();
  registerRootComponent(HeadlessApp);
}
