import { useSelector } from 'react-redux';

export const useAppSelector = useSelector.withTypes<App.State>();

const nobody: NonNullable<App.State['AuthReducer']['user']> = {};

/** Who is signed in; an empty record while a screen still shows after signing out. */
export const useUser = () => useAppSelector(state => state.AuthReducer.user) ?? nobody;
