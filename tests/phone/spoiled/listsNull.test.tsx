import { opensEveryScreen } from '../everyScreen';

opensEveryScreen('lists null');
