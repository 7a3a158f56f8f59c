/*
 * Checks where a press on the support box leads, before and after the store learns that the
 * customer may be called. One store and one navigator serve both renders, so the second half
 * builds on the first.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Linking } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { CustomerActions } from "../../account/CustomerActions";
import { rootReducer } from "../../app/configureStore";
import { ReviewContactSupport } from "./ReviewContactSupport";

test("members who may be called ask for a call; others find the help centre", () => {
  // The rejection stands for a device that can't open the page. The component has to catch it, or
  // the test run would report an unhandled rejection.
  const openURL = vi.spyOn(Linking, "openURL").mockRejectedValue(new Error("No browser"));
  const store = legacy_createStore(rootReducer);
  const navigator = fakeNavigator();
  // Looks for the button at each press, so the same helper works for the second render too.
  const press = () => fireEvent.click(screen.getByRole("button"));
  const show = () =>
    render(
      <Provider store={store}>
        <ReviewContactSupport navigator={navigator} />
      </Provider>,
    );
  const { unmount } = show();
  press();
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/\/hc\/en\/categories\/4409424142743$/));
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  // getByRole throws when it finds two buttons, so the first box has to go before the second is
  // rendered.
  unmount();

  store.dispatch(
    CustomerActions.getCustomerLoyaltySuccess({ data: { isCallbackEnabled: true }, banners: {} }),
  );
  show();
  press();
  expect(navigator.showOverlay).toHaveBeenCalledWith({ screen: "zarn.LoyaltyCallMeBackScreen" });
  // Still one call in total, the one from the first press: the second press opened no page.
  expect(openURL).toHaveBeenCalledTimes(1);
});
