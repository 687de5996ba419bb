import { opensEveryScreen } from '../everyScreen';

opensEveryScreen('assumed missing');
