/*
 * Shows the delivery destination in the daily marketplace and opens the screen that changes it.
 * The default shipping address from the store comes first; the pin in `whoami` stands in while
 * that address is missing or has no area.
 */
import { View } from "react-native";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../src/store/AppHooks";
import { DeliverToButton } from "../../../src/switcher/GlobalInfo/DeliverToButton";
import { StyleSheet } from "../../../src/theme/StyleSheet";

/** Where the first generation's groceries go. */
export function DailyGlobalInfo({ navigator }: { navigator: ScreenNavigator }) {
  const selectedPin = useAppSelector(({ whoami }) => whoami.selectedPin);
  const address = useAppSelector(({ address: { addresses } }) =>
    addresses.find(({ defaultShipping }) => defaultShipping),
  );
  // Comes after both selectors, since hooks must run in the same order on each render.
  if (!Marketplace.isDaily()) return null;

  // The address alone decides which modal opens: one without an area still leads to the select
  // screen, though the button then shows the pin.
  const changeAddress = () =>
    void navigator.showModal(
      address
        ? { screen: "zarn.DailyAddressSelectScreen" }
        : { screen: "zarn.InitMapScreen", passProps: { location: selectedPin } },
    );
  return (
    <View style={styles.container}>
      <DeliverToButton place={address?.area ? address : (selectedPin ?? undefined)} onPress={changeAddress} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: "row", marginHorizontal: 20, marginBottom: 8 },
});
