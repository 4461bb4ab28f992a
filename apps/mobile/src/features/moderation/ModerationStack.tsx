/*
 * Puts the edit screen into a navigation stack of its own.
 */
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import { EditEntityScreen } from './EditEntityScreen';

/**
 * Defined outside the component, so the array stays the same between renders.
 */
const SCREENS = [{ name: ROUTE.MODERATION.EDIT_ENTITY, component: EditEntityScreen }];

export const ModerationStack = makeStack(function Moderation() {
  return <NativeStack screens={SCREENS} />;
});
