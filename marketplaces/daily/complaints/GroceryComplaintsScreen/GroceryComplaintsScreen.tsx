/*
 * Loads the orders that a complaint may be about and lists them, or shows that there are none. The
 * exported screen wraps Complaints in OfGroceryCustomer, and Complaints makes the request and
 * draws the result. A pressed order opens the first step with its own number and items, and with
 * the reasons, which the answer holds once for all orders.
 */
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { useAPI } from "../../../../src/api/useAPI";
import { I18n } from "../../../../src/i18n/I18n";
import { EmptyView } from "../../../../src/kit/EmptyView";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { OptimizedFlatList } from "../../../../src/kit/OptimizedFlatList";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { GroceryModal } from "../../GroceryModalHeader";
import { OfGroceryCustomer } from "../../OfGroceryCustomer";
import { stepStyles } from "../../orders/stepStyles";
import type { GroceryComplainableOrder } from "../GroceryComplaintData";
import { GroceryComplaintService } from "../GroceryComplaintService";
import { ComplainableOrder } from "./ComplainableOrder";

/** The orders that a complaint may be about. */
export const GroceryComplaintsScreen = ({ navigator }: ScreenProps) => (
  <OfGroceryCustomer navigator={navigator} headerTitle={I18n.t("grocery_complaints_title")}>
    <Complaints navigator={navigator} />
  </OfGroceryCustomer>
);

/**
 * A component of its own, so that its request belongs to what OfGroceryCustomer renders inside and
 * not to the wrapper around it.
 */
function Complaints({ navigator }: Pick<ScreenProps, "navigator">) {
  // message and load both serve the error view: one is its text, the other its button for trying
  // again.
  const [data, screenState, message, , load] = useAPI(GroceryComplaintService.getComplaintList, undefined);
  // Gives a list even while data is missing, which the check of orders.length below relies on.
  const orders = present(data?.complainableOrders);
  // canGoBack isn't passed, so the next screen falls back to true and shows a back button that
  // leads to this list.
  const choose = ({ orderNr, orderItems }: GroceryComplainableOrder) =>
    void oneAtATime(navigator).push({
      screen: "zarn.GroceryComplaintOrderScreen",
      passProps: { orderNr, orderItems, complaintReasons: data?.complaintReasons },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  // Without an order there is no next step, so the button here closes the modal.
  const renderNothing = () => (
    <EmptyView
      image={ThemeManager.icons.groceryComplaintResponse}
      title={I18n.t("grocery_complaints_empty_title")}
      message={I18n.t("grocery_complaints_empty_text")}
      buttonText={I18n.t("grocery_complaints_empty_button")}
      buttonAction={() => void navigator.dismissModal()}
    />
  );
  // orders is empty before an answer too, so FeedbackView gets the screen state beside the check
  // for emptiness. The keys of the rows carry the index, which keeps entries with the same order
  // number apart: D1 at places 0 and 3 gives D1-0 and D1-3. The first height of a row is a quarter
  // of the screen, such as 200 of 800.
  return (
    <GroceryModal navigator={navigator} headerTitle={I18n.t("grocery_complaints_title")}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: load }}
        emptyView={{ isVisible: orders.length === 0, renderCustomView: renderNothing }}
      >
        {() => (
          <>
            <Text allowFontScaling style={stepStyles.description}>
              {I18n.t("grocery_complaints_description")}
            </Text>
            <OptimizedFlatList
              data={orders}
              offsetHeader="none"
              initialVisibleItems={6}
              initialItemHeight={ThemeManager.metrics.screenHeight() / 4}
              keyExtractor={({ orderNr }, index) => `${orderNr}-${index}`}
              renderItem={({ item }) => <ComplainableOrder order={item} onPress={() => choose(item)} />}
            />
          </>
        )}
      </FeedbackView>
    </GroceryModal>
  );
}
