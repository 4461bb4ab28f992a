import { registerRootComponent } from 'expo';
// Needs the loader that the line above brings, and nothing below.
import './fetch-texts';
import { countReceivedMessages } from '../components/push/app-badge';
import { openWebForm } from '../web-form/open';
import { HeadlessApp } from './HeadlessApp';

if (!openWebForm()) {
  countReceivedMessages();
  registerRootComponent(HeadlessApp);
}
