/*
 * Lets the customer tick items to drop from an order and hands the ticked ones to the confirmation
 * screen. The selection lives in useSelectedItems, which gives back the rows with their selected
 * flag along with the callbacks that every row receives. Nothing is sent to the server from here:
 * the confirmation step is pushed with its own callback, and its outcome travels back through
 * onSubmit to whoever opened this modal.
 */
import { useEffect } from "react";
import { ScrollView } from "react-native";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import type { GroceryOrderItem, GroceryReason } from "../../checkout/GroceryCheckoutData";
import { GroceryModal } from "../../GroceryModalHeader";
import { ContinueButton } from "../ContinueButton";
import { SelectableItem } from "../SelectableItem";
import { stepStyles } from "../stepStyles";
import { useSelectedItems } from "../useSelectedItems";

export interface GroceryCancelItemsSelectionScreenProps extends ScreenProps {
  cancellableItems?: readonly GroceryOrderItem[];
  /**
   * Not used here, only passed on to the confirmation step.
   */
  cancelReasons?: readonly (GroceryReason | null)[] | null;
  orderNr: string;
  /** What the customer should know first, in the server's words. */
  cancellationMessage?: string | null;
  /** Told once, and only where something was sent. */
  onCancelDone: (isCancelled: boolean) => void;
}

/** What the order should go without. */
export function GroceryCancelItemsSelectionScreen(props: GroceryCancelItemsSelectionScreenProps) {
  const { navigator, cancellableItems, cancelReasons, orderNr, cancellationMessage, onCancelDone } = props;
  const { selectedItems, ...changes } = useSelectedItems(cancellableItems);
  // The empty dependency list ties the tracking to mounting, so ticking items does not count as
  // another view.
  useEffect(() => GroceryAnalytics.trackCancelItemView(), []);

  // Given to the confirmation screen in place of onCancelDone, so that its outcome first dismisses
  // the modal and then reaches the opener. Without it the opener would be told while both steps
  // still covered its screen.
  const onSubmit = (isCancelled: boolean) => {
    void navigator.dismissModal();
    onCancelDone(isCancelled);
  };
  // Worked out anew on each render, so the push carries the ticks as they stand at the press.
  // While it is empty, the continue button stays disabled.
  const itemsToBeCancelled = selectedItems.filter(({ selected }) => selected);
  const goToCancelConfirmationStep = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.GroceryCancelItemsConfirmationScreen",
      passProps: { itemsToBeCancelled, cancelReasons, orderNr, onCancelDone: onSubmit },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  return (
    <GroceryModal navigator={navigator} headerTitle={I18n.t("grocery_cancel_items_selection_title")}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={stepStyles.content}>
        {cancellationMessage ? (
          <Text allowFontScaling style={stepStyles.description}>
            {cancellationMessage}
          </Text>
        ) : null}
        {selectedItems.map((item, index) => (
          <SelectableItem key={index} item={item} {...changes} />
        ))}
      </ScrollView>
      <ContinueButton disabled={itemsToBeCancelled.length === 0} onPress={goToCancelConfirmationStep} />
    </GroceryModal>
  );
}
