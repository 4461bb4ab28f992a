import { registerRootComponent } from 'expo';
import { openWebForm } from '../web-form/open';
import { App } from './App';

if (!openWebForm()) registerRootComponent(App);
