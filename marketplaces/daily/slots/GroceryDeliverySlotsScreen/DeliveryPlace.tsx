/*
 * Shows the delivery address as one row that can be pressed as a whole. `useDeliveryPlace`
 * supplies the address, its text and the function that starts a change, so the row keeps no state
 * and reports nothing to its parent. The slots screen calls the same hook for the address id.
 */
import { View } from "react-native";
import { AddressLabel } from "../../../../src/address/AddressLabel";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { GroceryPhoneNumber } from "../GroceryPhoneNumber";
import { useDeliveryPlace } from "../useDeliveryPlace";

/** Where the order goes. A press chooses another address. */
export function DeliveryPlace({ navigator }: { navigator: ScreenNavigator }) {
  // `address` may be missing: the label and the phone then drop out, while `text` and the word for
  // changing stay. The navigator is wrapped in `oneAtATime` at the press, before `change` gets it.
  const { address, text, change } = useDeliveryPlace();
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => change(oneAtATime(navigator))}
      style={styles.place}
    >
      <View style={styles.texts}>
        {address?.label ? (
          <View style={styles.line}>
            <Text allowFontScaling style={styles.label}>
              {AddressLabel.getLabelTextFromIdOrText(address.label)}
            </Text>
            <Text style={styles.badge}>{I18n.t("default").toLowerCase()}</Text>
          </View>
        ) : null}
        <Text allowFontScaling numberOfLines={1} style={styles.text}>
          {text}
        </Text>
        {address?.phone ? (
          <GroceryPhoneNumber phone={address.phone} isPhoneVerified={address.isPhoneVerified} />
        ) : null}
      </View>
      <Text allowFontScaling style={styles.change}>
        {I18n.t("change")}
      </Text>
    </Touchable>
  );
}

/**
 * `texts` takes the width that the word for changing leaves, so a long address is cut to its one
 * line and doesn't push that word out. The badge needs `overflow: "hidden"` because iOS doesn't
 * clip the background of a text to its rounded corners otherwise.
 */
const styles = StyleSheet.create({
  place: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 14,
    borderRadius: 8,
    backgroundColor: "$groceryWhiteLilacColor",
  },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  label: { fontSize: 15, fontWeight: "bold" },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    overflow: "hidden",
    borderRadius: 4,
    fontSize: 11,
    color: "$accentColor",
    backgroundColor: "$groceryLightAccent",
  },
  text: { fontSize: 14, color: "$groceryShuttleGray" },
  change: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
