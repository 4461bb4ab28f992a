import { registerRootComponent } from 'expo';
import { HeadlessApp } from './HeadlessApp';

export const openApplication = () => registerRootComponent(HeadlessApp);
