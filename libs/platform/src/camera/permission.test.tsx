import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { CodeScanner } from './index.native';

const mockPhone = { isAllowed: false };
jest.mock('expo-camera', () => {
  const read = async () => ({
    granted: mockPhone.isAllowed,
    status: mockPhone.isAllowed ? 'granted' : 'denied',
  });
  const methods = { getMethod: read, requestMethod: read };
  return {
    CameraView: () => 'The picture',
    useCameraPermissions: jest.requireActual('expo').createPermissionHook(methods),
  };
});

test('the scanner works as soon as the user has allowed the camera in the settings', async () => {
  render(<CodeScanner onRead={() => {}} refused={<Text>No camera</Text>} />);
  await screen.findByText('No camera');
  mockPhone.isAllowed = true;
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  expect(screen.getByText('The picture')).toBeTruthy();
});
