/*
 * Draws addresses as a group of radio buttons and keeps no choice of its own. The parent says
 * through isChosen which one is marked and hears of a press through onChoose, then renders again
 * with the new answer. The mark shows both in the border and in aria-checked, for those who can't
 * see the border.
 */
import { View } from "react-native";
import type { AddressData } from "../address/AddressData";
import { ShippingAddress } from "../address/ShippingAddress";
import { I18n } from "../i18n/I18n";
import { FormUtils } from "../kit/FormUtils";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import { withAddressLine } from "./withAddressLine";

interface Props {
  /**
   * Each needs an addressCode, or failing that an id, that is unique in the list, since it serves
   * as the row's key.
   */
  addresses: readonly AddressData[];
  /**
   * Asked twice for each row on every render, so it should be quick and change nothing.
   */
  isChosen: (address: AddressData) => boolean;
  /**
   * Gets the entry of the list itself, not what withAddressLine makes of it for display.
   */
  onChoose: (address: AddressData) => void;
}

/** One address out of a few. */
export const AddressChoice = ({ addresses, isChosen, onChoose }: Props) => (
  <View role="radiogroup" aria-label={I18n.t("return_pickup_address")}>
    {addresses.map((address) => (
      <Touchable
        key={address.addressCode ?? address.id}
        accessibilityLabel={undefined}
        accessibilityRole="radio"
        aria-checked={isChosen(address)}
        onPress={() => onChoose(address)}
        style={[styles.address, isChosen(address) && styles.chosen]}
      >
        <ShippingAddress hideBorder shippingAddress={withAddressLine(address)} />
        {address.type === FormUtils.TYPE_GIFT ? (
          <View style={styles.gift}>
            <Image source={ThemeManager.icons.giftYellow()} style={styles.giftIcon} />
            <Text style={styles.giftText}>{I18n.t("address_gift_title")}</Text>
          </View>
        ) : null}
      </Touchable>
    ))}
  </View>
);

/**
 * The chosen row changes only its border's colour, not the width, so nothing shifts when the
 * choice moves.
 */
const styles = StyleSheet.create({
  address: { marginBottom: 12, padding: 12, borderWidth: 1, borderColor: "$borderColor", borderRadius: 8 },
  chosen: { borderColor: "$accentColor" },
  gift: { flexDirection: "row", alignItems: "center", gap: 6, paddingTop: 8 },
  giftIcon: { width: 16, height: 16 },
  giftText: { fontSize: 13 },
});
