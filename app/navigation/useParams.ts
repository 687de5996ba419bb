import { useRoute } from '@react-navigation/native';

/** The params the screen's route was opened with: `useParams<'AuthReset'>()`. */
export const useParams = <R extends keyof App.Routes>() => useRoute().params as App.Routes[R];
