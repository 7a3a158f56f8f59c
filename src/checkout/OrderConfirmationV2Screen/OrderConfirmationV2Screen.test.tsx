/*
 * Renders the V2 confirmation with a fake platform and navigator and a real store, and checks
 * pick-up instructions, the links that open outside, the chosen delivery day and the ways out.
 * Leaving is observed through the shared steps array, which records navigation and deep links in
 * the order they happen.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { BackHandler, Linking } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { EventEmitter } from "../../links/EventEmitter";
import { OrderConfirmationV2Screen } from "./OrderConfirmationV2Screen";
import type { DeliveryInstructions } from "./PostOrderInfoData";

let navigator: ReturnType<typeof fakeNavigator>;
let steps: string[];

// Both fakes write to the same array, which is what lets a test assert that the stack is popped
// before the link is followed. The array and the navigator are new for each test.
beforeEach(() => {
  providePlatform(fakePlatform());
  navigator = fakeNavigator();
  steps = [];
  navigator.popToRoot.mockImplementation(async () => void steps.push("root"));
  vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(({ link }) => void steps.push(link));
});

/**
 * The selected date is deliberately second, so a shipment that simply showed its first promise
 * would fail.
 */
const dates = [
  { deliveryDate: "1", message: "Today" },
  { deliveryDate: "2", message: "On Monday", isSelected: true },
];

const collecting: DeliveryInstructions = {
  title: "Collect it",
  instructions: [{ text: "Bring a bag" }],
  buttons: [
    { text: "Call", url: "tel:+97141234567" },
    { text: "Directions", url: "geo:0,0?q=25.1,55.2" },
    { text: "Trap", url: "javascript:alert(1)" },
  ],
};

const show = (type: string, deliveryInstructions = collecting) =>
  render(
    <Provider store={configureStore()}>
      <OrderConfirmationV2Screen
        componentId="screen"
        navigator={navigator}
        selectedAddress={{ firstName: "Layla", type }}
        placeOrderResponse={{ shipments: [{ id: "s1", promises: dates }] }}
        postOrderInfo={{ deliveryInstructions }}
      />
    </Provider>,
  );

// Both rows pass the same instructions, so the address type alone accounts for the difference.
test.each([
  ["latlng", 0],
  ["collection", 1],
])("an order that goes to a %s address shows %i instructions to collect it", (type, count) => {
  show(type);
  expect(screen.queryAllByText("Bring a bag")).toHaveLength(count);
});

// An empty object is still truthy. A plain truthiness check would let the card through with a
// heading that has no text, which is what this looks for.
test("an order without instructions has no empty card for them", () => {
  show("collection", {});
  expect(screen.getAllByRole("heading").map(({ textContent }) => textContent)).not.toContain("");
});

test("calls and directions open on the phone, and nothing that isn't meant for it", () => {
  const open = vi.spyOn(Linking, "openURL").mockResolvedValue(true);
  show("collection");
  // All three buttons are pressed, but the exact list of calls below has two entries, so the
  // script link must not reach openURL.
  for (const name of ["Call", "Directions", "Trap"]) fireEvent.click(screen.getByRole("button", { name }));
  expect(open.mock.calls).toEqual([["tel:+97141234567"], ["geo:0,0?q=25.1,55.2"]]);
});

test("a parcel comes on the day that was chosen, and there is nothing to choose any more", () => {
  show("latlng");
  expect(screen.getByText("On Monday")).toBeTruthy();
  expect(screen.queryByText("Today")).toBeNull();
  expect(screen.queryByRole("radio")).toBeNull();
});

test("every way on leaves the checkout for good", async () => {
  const back = vi.spyOn(BackHandler, "addEventListener");
  show("latlng");
  await act(async () =>
    fireEvent.click(screen.getByRole("button", { name: "order_confirmation_view_order" })),
  );
  expect(steps).toEqual(["root", "zarn://www.zarn.example/account/orders"]);
  // The first screen has to be gone before the second is rendered, so that the last registered
  // back listener belongs to the second.
  cleanup();
  steps = [];
  show("latlng");
  // The listener is the second argument of addEventListener, after the event name.
  const [, goBack] = back.mock.lastCall ?? [];
  const isHandled = goBack?.({} as never);
  // Leaving is asynchronous; this empty act lets its pending promises settle before steps is read.
  await act(async () => undefined);
  expect([isHandled, steps]).toEqual([true, ["root", "/"]]);
  // A screen that has disappeared must answer false, because true would swallow a back press meant
  // for another screen.
  act(() => navigator.disappear());
  expect(goBack?.({} as never)).toBe(false);
});
