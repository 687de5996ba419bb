/*
 * Registers an app that shows nothing but one text field.
 */
import { registerRootComponent } from 'expo';
import { TextInput } from 'react-native';

registerRootComponent(() => <TextInput placeholder="Mã nhân sự" />);
