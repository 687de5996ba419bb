import { opensEveryScreen } from '../everyScreen';

opensEveryScreen('types swapped');
