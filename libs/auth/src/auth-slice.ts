import {
  type ActionReducerMapBuilder,
  createAction,
  createSlice,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit';
import type { User } from './user';

export const AUTH_REDUCER_KEY = 'auth';

export interface BaseAuthState {
  user: User | null;
}

export const initialAuthState: BaseAuthState = { user: null };

export const setMeActionCreator = createAction<User>(`${AUTH_REDUCER_KEY}/setMe`);
export const updateUserActionCreator = createAction<Partial<User>>(
  `${AUTH_REDUCER_KEY}/updateUser`,
);
export const loginActionCreator = createAction(`${AUTH_REDUCER_KEY}/login`);
export const logoutActionCreator = createAction(`${AUTH_REDUCER_KEY}/logout`);

interface AuthSliceOptions<State, Reducers extends SliceCaseReducers<State>> {
  initialState: State;
  reducers: ValidateSliceCaseReducers<State, Reducers>;
  /** Runs after the slice's own cases. To extend one of those, use `addMatcher` with its action. */
  extraReducers?: (builder: ActionReducerMapBuilder<State>) => void;
}

/** The slice with the signed-in user. The application can add state and reducers. */
export const createAuthSlice = <
  State extends BaseAuthState,
  Reducers extends SliceCaseReducers<State>,
>({
  initialState,
  reducers,
  extraReducers,
}: AuthSliceOptions<State, Reducers>) =>
  createSlice({
    name: AUTH_REDUCER_KEY,
    initialState,
    reducers,
    extraReducers(builder) {
      builder
        .addCase(setMeActionCreator, (state, { payload }) => ({ ...state, user: payload }) as State)
        .addCase(
          updateUserActionCreator,
          (state, { payload }) => ({ ...state, user: { ...state.user, ...payload } }) as State,
        )
        .addCase(logoutActionCreator, (state) => ({ ...state, user: null }) as State);
      extraReducers?.(builder);
    },
  });
