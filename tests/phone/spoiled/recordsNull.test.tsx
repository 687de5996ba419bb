import { opensEveryScreen } from '../everyScreen';

opensEveryScreen('records null');
