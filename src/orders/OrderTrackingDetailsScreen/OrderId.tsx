/*
 * Shows the number of the item, shipment or order being tracked, with a button that copies it.
 * Telling the customer that it was copied is left to the caller.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import type { OrderTrackingData } from "../OrderData";
import { styles } from "./styles";

interface Props {
  order: OrderTrackingData;
  onCopy: () => void;
}

/** The number of what is tracked, to be told to others. */
export function OrderId({ order: { orderNr, shipmentNr, itemNr }, onCopy }: Props) {
  // The narrowest number wins, and an empty one counts as missing. With order N1 and shipment S1
  // but no item, S1 is shown.
  const number = itemNr || shipmentNr || orderNr;
  if (!number) return null;
  // Has to test in the same sequence as the line above, or the label would name another kind of
  // number.
  const kind = itemNr ? "tracking_item_id" : shipmentNr ? "tracking_shipment_id" : "tracking_order_id";
  const label = I18n.t(kind);
  const { orderCopyBlueBtn: CopyIcon } = ThemeManager.icons;
  const copy = () => {
    // The label is copied too, so the number still explains itself where it is pasted.
    platform.clipboard.setString(`${label} ${number}`);
    onCopy();
  };
  return (
    <View style={styles.id}>
      <Text style={styles.note}>
        {label} <Text style={styles.number}>{number}</Text>
      </Text>
      <Touchable accessibilityLabel={I18n.t("copy_number")} onPress={copy}>
        <CopyIcon />
      </Touchable>
    </View>
  );
}
