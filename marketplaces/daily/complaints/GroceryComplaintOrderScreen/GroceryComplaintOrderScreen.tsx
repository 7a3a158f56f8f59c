/*
 * Lets the customer tick items of an order and passes the ticked ones to the details screen, with
 * the order number and the reasons. useSelectedItems holds the state; whatever it returns besides
 * the list goes to each SelectableItem, so a change made in a row comes back as a new list, which
 * in turn decides whether the button can be pressed.
 */
import { ScrollView } from "react-native";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import type { GroceryOrderItem, GroceryReason } from "../../checkout/GroceryCheckoutData";
import { GroceryModal } from "../../GroceryModalHeader";
import { ContinueButton } from "../../orders/ContinueButton";
import { SelectableItem } from "../../orders/SelectableItem";
import { stepStyles } from "../../orders/stepStyles";
import { useSelectedItems } from "../../orders/useSelectedItems";

export interface GroceryComplaintOrderScreenProps extends ScreenProps {
  orderNr: string;
  orderItems?: readonly GroceryOrderItem[] | null;
  /**
   * Not read in this step, only handed on as it came, null entries included.
   */
  complaintReasons?: readonly (GroceryReason | null)[] | null;
  /** Off where it comes first in its sheet. */
  canGoBack?: boolean;
}

/** A complaint's first step: which items of the order, and how many of them. */
export function GroceryComplaintOrderScreen(props: GroceryComplaintOrderScreenProps) {
  const { navigator, orderNr, orderItems, complaintReasons, canGoBack = true } = props;
  const { selectedItems, ...changes } = useSelectedItems(orderItems);
  // Unticked items stay behind here. With none ticked the button is disabled, so the next step
  // isn't opened with an empty list.
  const items = selectedItems.filter(({ selected }) => selected);
  const goOn = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.GroceryComplaintDetailsScreen",
      passProps: { orderNr, items, complaintReasons },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  // Two kinds of emptiness are kept apart: an order without items changes the text to say that
  // nothing can be reported, while items without a tick keep the usual text and only disable the
  // button. Rows are keyed by their place, which works for items without a code too.
  return (
    <GroceryModal
      navigator={navigator}
      headerTitle={I18n.t("grocery_complaint_items_title")}
      shouldRenderBackButton={canGoBack}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={stepStyles.content}>
        <Text allowFontScaling style={stepStyles.description}>
          {I18n.t(
            selectedItems.length > 0 ? "grocery_complaint_items_text" : "grocery_complaint_items_nothing",
          )}
        </Text>
        {selectedItems.map((item, index) => (
          <SelectableItem key={index} item={item} {...changes} />
        ))}
      </ScrollView>
      <ContinueButton isGreyed disabled={items.length === 0} onPress={goOn} />
    </GroceryModal>
  );
}
