/*
 * Shows the delivery time as a section title and the address beneath it. The time comes from the
 * cart in the store and the place from `useDeliveryPlace`; the section's link calls `onChange`, so
 * choosing another time is up to the parent.
 */
import { AddressLabel } from "../../../../src/address/AddressLabel";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { slotText } from "../../slots/slotText";
import { useDeliveryPlace } from "../../slots/useDeliveryPlace";
import { Section } from "../Section";

/** When the order comes, and where. */
export function DeliveryInfo({ onChange }: { onChange: () => void }) {
  const slot = useAppSelector(({ groceryCart }) => groceryCart.cartData.deliverySlot);
  const { address, text } = useDeliveryPlace();
  // Empty parts are dropped before joining, so without a slot text the title is the first word
  // alone, with no bullet trailing after it.
  const title = [I18n.t("grocery_arrives"), slotText(slot)].filter(Boolean).join(" • ");
  return (
    <Section title={title} link={{ onPress: onChange }}>
      {address?.label ? (
        <Text allowFontScaling style={styles.label}>
          {AddressLabel.getLabelTextFromIdOrText(address.label)}
        </Text>
      ) : null}
      <Text allowFontScaling style={styles.address}>
        {text}
      </Text>
    </Section>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 14, fontWeight: "bold" },
  address: { fontSize: 14, lineHeight: 20, color: "$groceryShuttleGray" },
});
