/*
 * Checks on fake timers that an order leaves the sheet when the countdown runs out, and that
 * cancelling, going back or a check that holds it back prevents this. The sheet hands its callback
 * to onMount, and the test keeps it in a shared variable so that a step can answer the check
 * whenever the case needs it. Each case is a list of steps, after which only the calls of
 * placeOrder are counted.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { pressBack } from "../../../../shell/react-native/backHandler";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { configureStore } from "../../../../src/app/configureStore";
import { texts } from "../../../../src/app/texts";
import { I18n } from "../../../../src/i18n/I18n";
import FoodPlacingOrderScreen from ".";

const placeOrder = vi.fn();
let answer: (isHeldBack: boolean) => void;
const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));

beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
afterEach(() => void vi.useRealTimers());

const cancel = () => fireEvent.click(screen.getByRole("button", { name: "Cancel" }));

test.each<[string, (() => void)[], number]>([
  ["it leaves once the customer had a last look", [], 1],
  ["not if it is cancelled while it is checked", [cancel, () => answer(false)], 0],
  ["not if it is cancelled at the last moment", [() => answer(false), cancel], 0],
  ["not if the customer goes back", [() => answer(false), () => void pressBack()], 0],
  ["not if the check holds it back", [() => answer(true)], 0],
])("an order: %s", async (_, steps, times) => {
  const navigator = fakeNavigator();
  // A phone that is slow to take the sheet away.
  navigator.dismissOverlay.mockReturnValue(new Promise(() => undefined));
  render(
    <FoodPlacingOrderScreen
      componentId="sheet"
      navigator={navigator}
      onMount={(callback) => {
        answer = callback;
      }}
      placeOrder={placeOrder}
      addressTitle="Delivering to"
      selectedAddress={{ streetAddress: "Palm Street" }}
      orderPaymentAmount={40}
      paymentMethodCode="cod"
    />,
    { wrapper: ({ children }) => <Provider store={configureStore()}>{children}</Provider> },
  );
  // Without an answer the countdown never starts, so the case that has no steps gives it here.
  if (steps.length === 0) answer(false);
  for (const step of steps) {
    // An answer at 1400 ms lets the countdown end at 4400 ms, so a second step at 2800 ms still
    // comes in time.
    await wait(1400);
    act(step);
  }
  await wait(10_000);
  expect(placeOrder).toHaveBeenCalledTimes(times);
});
