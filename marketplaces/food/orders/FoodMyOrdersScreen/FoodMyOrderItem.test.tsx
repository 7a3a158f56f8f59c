/*
 * Renders one list item with the real reducer but a fake platform and navigator, once for each
 * pairing of status and delivery type in the table. Each case checks the complete text, then what
 * the action button pushes, and last that a press on the item itself opens the details.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { rootReducer } from "../../../../src/app/configureStore";
import { texts } from "../../../../src/app/texts";
import { I18n } from "../../../../src/i18n/I18n";
import type { FoodMyOrderData } from "../FoodMyOrderData";
import { FoodMyOrderItem } from "./FoodMyOrderItem";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

const order: FoodMyOrderData = {
  orderNr: "F1",
  createdAt: "2026-05-04T18:05:00",
  items: [],
  orderTotal: 81.5,
  outletInfo: { outletCode: "wok", name: "Wok Avenue" },
};
const tracking = { orderNr: "F1", backMode: "POP", allowPopGesture: true };
const again = { outletCode: "wok", context: { sourceType: "ORDER_DETAILS_BTN" } };

// The columns are status, delivery type, the words shown for the status, the button's label and
// the props it pushes. An empty third column means that no status is shown, as for a scheduled
// order or an unknown status.
test.each<[string, FoodMyOrderData["deliveryType"], string, string, object]>([
  ["scheduled", "default", "", "Track order", tracking],
  ["picked_up", "default", "On the way", "Track order", tracking],
  ["picked_up", "self_pickup", "Picked up", "Track order", tracking],
  ["delivered", "default", "Delivered", "Reorder", again],
  ["delivered", "self_pickup", "Picked up", "Reorder", again],
  ["canceled", "default", "Cancelled", "Reorder", again],
  ["never heard of", "default", "", "Track order", tracking],
])(
  "an order that is %s by %s says %j and offers: %s",
  (orderStatusCode, deliveryType, status, action, passProps) => {
    const navigator = fakeNavigator();
    render(
      <Provider store={legacy_createStore(rootReducer)}>
        <FoodMyOrderItem order={{ ...order, orderStatusCode, deliveryType }} navigator={navigator} />
      </Provider>,
    );
    // Anchored at both ends, the pattern also fails on extra text. `\D*` leaves the currency sign
    // open, and 81.5 must appear as 81.50. A delivered order ends in "DeliveredReorder", as the
    // texts of neighbouring views are joined without a space.
    expect(document.body.textContent).toMatch(
      new RegExp(`^Wok Avenue04 May 2026 · 0 dishes · \\D*81\\.50${status}${action}$`),
    );
    fireEvent.click(screen.getByRole("button", { name: action }));
    expect(navigator.push).toHaveBeenLastCalledWith(expect.objectContaining({ passProps }));
    // The outlet's name is the label of the touch area behind the row, so this presses the item
    // and not its action button.
    fireEvent.click(screen.getByRole("button", { name: "Wok Avenue" }));
    const details = { screen: "zarn.FoodMyOrderDetailsScreen", passProps: { orderNumber: "F1" } };
    expect(navigator.push).toHaveBeenLastCalledWith(details);
  },
);
