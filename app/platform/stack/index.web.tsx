import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  { headerShown?: boolean },
  EventMapBase,
  unknown
>;

/** Screens over one another, the last one shown. The phones' stack brings headers and animations along. */
function WebStack(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }, index) => (
        <View key={key} style={[StyleSheet.absoluteFill, index < state.index && styles.behind]}>
          {descriptors[key].render()}
        </View>
      ))}
    </NavigationContent>
  );
}

export const Stack = createNavigatorFactory(WebStack)();

/** They keep their sizes, as on phones: tabs without a width would drop the pages that aren't in front. */
const styles = StyleSheet.create({ behind: { visibility: 'hidden' } as object });
