/*
 * Shows the shared home page with the status of running orders after it. On mounting it also calls
 * startInstantHome with the navigator and the dispatch function.
 */
import { useEffect } from "react";
import { View } from "react-native";
import type { DynamicLoaderScreenProps } from "../../../../src/cms/DynamicLoaderScreen";
import { HomePage } from "../../../../src/home/HomePage";
import type { ScreenComponent } from "../../../../src/navigation/screens";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantHomeScreenOrderStatus } from "../InstantHomeScreenOrderStatus";
import { startInstantHome } from "../startInstantHome";

/** The marketplace's first tab. It comes with the cart, whose quantities every tile shows. */
export const InstantHomeScreen: ScreenComponent = (props: DynamicLoaderScreenProps) => {
  const { navigator } = props;
  const dispatch = useAppDispatch();
  // What startInstantHome returns goes to React as the effect's cleanup, so it has to be a
  // function or undefined. A changed navigator or dispatch runs it again.
  useEffect(() => startInstantHome(navigator, dispatch), [navigator, dispatch]);
  return (
    <View style={styles.screen}>
      <HomePage {...props} />
      <InstantHomeScreenOrderStatus navigator={navigator} />
    </View>
  );
};

// The wrapper is a component of its own and would otherwise lack the options of the page inside
// it.
InstantHomeScreen.options = HomePage.options;

const styles = StyleSheet.create({ screen: { flex: 1 } });
