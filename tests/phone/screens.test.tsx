import { opensEveryScreen } from './everyScreen';

opensEveryScreen();
