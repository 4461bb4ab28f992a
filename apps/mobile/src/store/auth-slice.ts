import {
  type BaseAuthState,
  createAuthSlice,
  initialAuthState,
  logoutActionCreator,
  setMeActionCreator,
  updateUserActionCreator,
} from '@korvane/auth';
import type { PayloadAction } from '@reduxjs/toolkit';

interface AuthState extends BaseAuthState {
  /** Null while the user is signed out. */
  token: string | null;
  /** The address of this device for push messages. It stays after a sign-out. */
  firebaseToken: string | null;
}

const initialState: AuthState = { ...initialAuthState, token: null, firebaseToken: null };

const slice = createAuthSlice({
  initialState,
  reducers: {
    setToken(state, { payload }: PayloadAction<string | null>) {
      state.token = payload;
    },
    setFirebaseToken(state, { payload }: PayloadAction<string>) {
      state.firebaseToken = payload;
    },
  },
  extraReducers(builder) {
    builder.addMatcher(logoutActionCreator.match, (state) => {
      state.token = null;
    });
  },
});

export const { actions } = slice;
export const { setToken, setFirebaseToken } = actions;
export const setMe = setMeActionCreator;
export const updateUser = updateUserActionCreator;
export default slice.reducer;
