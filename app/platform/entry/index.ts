/** What must be in place before any screen is loaded. */
import 'react-native-gesture-handler';
