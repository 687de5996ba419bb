import { opensEveryScreen } from '../everyScreen';

opensEveryScreen('fields missing');
