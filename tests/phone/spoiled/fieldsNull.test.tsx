import { opensEveryScreen } from '../everyScreen';

opensEveryScreen('fields null');
