import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { BackHandler } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { EventEmitter } from "../../links/EventEmitter";
import { OrderConfirmationV2Screen } from "./OrderConfirmationV2Screen";

let navigator: ReturnType<typeof fakeNavigator>;
let steps: string[];

beforeEach(() => {
  providePlatform(fakePlatform());
  navigator = fakeNavigator();
  steps = [];
  navigator.popToRoot.mockImplementation(async () => void steps.push("root"));
  vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(({ link }) => void steps.push(link));
});

const dates = [
  { deliveryDate: "1", message: "Today" },
  { deliveryDate: "2", message: "On Monday", isSelected: true },
];

const show = (type: string) =>
  render(
    <Provider store={configureStore()}>
      <OrderConfirmationV2Screen
        componentId="screen"
        navigator={navigator}
        selectedAddress={{ firstName: "Layla", type }}
        placeOrderResponse={{ shipments: [{ id: "s1", promises: dates }] }}
        postOrderInfo={{
          deliveryInstructions: { title: "Collect it", instructions: [{ text: "Bring a bag" }], buttons: [] },
        }}
      />
    </Provider>,
  );

test.each([
  ["latlng", 0],
  ["collection", 1],
])("an order that goes to a %s address shows %i instructions to collect it", (type, count) => {
  show(type);
  expect(screen.queryAllByText("Bring a bag")).toHaveLength(count);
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
  cleanup();
  steps = [];
  show("latlng");
  const [, goBack] = back.mock.lastCall ?? [];
  const isHandled = goBack?.({} as never);
  await act(async () => undefined);
  expect([isHandled, steps]).toEqual([true, ["root", "/"]]);
  act(() => navigator.disappear());
  expect(goBack?.({} as never)).toBe(false);
});
