import { useSelector } from 'react-redux';

import { AppStore } from './AppStore';
import type { AppAction } from './createReducer';

export const useAppSelector = useSelector.withTypes<App.State>();

export const dispatch = (action: AppAction) => AppStore.dispatch(action);
