/*
 * Binds react-redux's hooks to the app's own state and action types, so components get typed
 * selectors and dispatch without importing the store.
 */
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Dispatch, Store } from 'redux';
import type { AppAction } from './Actions';
import type { RootState } from './RootState';

export type AppStore = Store<RootState, AppAction>;

export const useAppDispatch = useDispatch.withTypes<Dispatch<AppAction>>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<AppStore>();
