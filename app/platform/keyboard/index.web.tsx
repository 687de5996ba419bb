import { ScrollView, type ScrollViewProps } from 'react-native';

/** Browsers keep the field being edited above the keyboard by themselves. */
export const FormScrollView = (props: ScrollViewProps) => <ScrollView {...props} />;
