/*
 * Shows the items that are to leave an order, asks for a reason and sends the cancellation. The
 * button stays disabled until a reason is chosen. Then submit gathers the item numbers, waits for
 * cancelItems and passes its result to onCancelDone. The reasons can't be changed while the
 * request is under way.
 */
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { present } from "../../../../src/utils/present";
import type { GroceryReason } from "../../checkout/GroceryCheckoutData";
import { ItemStrip } from "../../checkout/ItemStrip";
import { GroceryModal } from "../../GroceryModalHeader";
import { ContinueButton } from "../ContinueButton";
import { cancelItems } from "../cancelItems";
import { stepStyles } from "../stepStyles";
import type { SelectedItem } from "../useSelectedItems";
import { wire } from "../wire";

export interface GroceryCancelItemsConfirmationScreenProps extends ScreenProps {
  itemsToBeCancelled: readonly SelectedItem[];
  /**
   * May be missing or hold gaps; these are dropped before the rows are drawn.
   */
  cancelReasons?: readonly (GroceryReason | null)[] | null;
  orderNr: string;
  /**
   * Gets the outcome that cancelItems resolved to. The submit step neither closes the screen nor
   * makes it ready for another try, so what happens next is up to the caller.
   */
  onCancelDone: (isCancelled: boolean) => void;
}

/** Why the order should go without these, which sends it off. */
export function GroceryCancelItemsConfirmationScreen(props: GroceryCancelItemsConfirmationScreenProps) {
  const { navigator, itemsToBeCancelled, cancelReasons, orderNr, onCancelDone } = props;
  // Holds the very object from the list, and a row is marked by comparing identity. New copies of
  // the reasons in the props would leave no row marked, though the choice still stood.
  const [reason, setReason] = useState<GroceryReason>();
  const [isSending, setSending] = useState(false);
  // A ref beside the state, because isSending changes only with the next drawing. Two quick
  // presses could both find it false, whereas the ref is set at once and stops the second.
  const isSent = useRef(false);
  const submit = async () => {
    if (!reason || isSent.current) return;
    isSent.current = true;
    setSending(true);
    // Asks by the quantity cancelled, not the one ordered, and joins the numbers of all items in
    // one flat list. The strip of items below shows the same quantity.
    const itemNrs = itemsToBeCancelled.flatMap((item) => wire.unitsOf(item, item.qtyCancelled));
    onCancelDone(await cancelItems(orderNr, itemNrs, wire.reasonCode(reason)));
  };
  return (
    <GroceryModal
      navigator={navigator}
      headerTitle={I18n.t("grocery_cancel_items_confirmation_title")}
      shouldRenderBackButton
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={stepStyles.content}>
        <Text allowFontScaling accessibilityRole="header" style={stepStyles.title}>
          {I18n.t("grocery_cancel_items_to_cancel")}
        </Text>
        <View style={stepStyles.padded}>
          <ItemStrip items={itemsToBeCancelled.map((item) => ({ ...item, qty: item.qtyCancelled }))} />
        </View>
        <Text allowFontScaling accessibilityRole="header" style={stepStyles.title}>
          {I18n.t("grocery_cancel_items_reason")}
        </Text>
        <View accessibilityRole="radiogroup" style={stepStyles.padded}>
          {present(cancelReasons).map((one) => (
            <RadioRow
              key={wire.reasonCode(one)}
              title={wire.reasonText(one)}
              isSelected={one === reason}
              isMarkLast
              disabled={isSending}
              onPress={() => setReason(one)}
            />
          ))}
        </View>
      </ScrollView>
      <ContinueButton
        title={I18n.t("grocery_cancel_items_confirm")}
        disabled={!reason}
        isLoading={isSending}
        onPress={submit}
      />
    </GroceryModal>
  );
}
