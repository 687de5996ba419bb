export { Image as AppImage } from 'react-native';
