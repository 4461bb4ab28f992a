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
  /** Set exactly while somebody is signed in. */
  token: string | null;
  /** Under which this device receives push messages; it outlives a session. */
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
