import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const AUTH_REDUCER_KEY = 'auth';

type AuthState = { token: string | null };

const slice = createSlice({
  name: AUTH_REDUCER_KEY,
  initialState: { token: null } as AuthState,
  reducers: {
    setToken(state, { payload }: PayloadAction<string | null>) {
      state.token = payload;
    },
    logout(state) {
      state.token = null;
    },
  },
});

export const { setToken, logout: logoutActionCreator } = slice.actions;
export const authReducer = slice.reducer;
