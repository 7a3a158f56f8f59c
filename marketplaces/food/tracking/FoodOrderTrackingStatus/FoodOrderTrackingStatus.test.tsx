/*
 * Renders the status part of the tracking page alone, with data made for each case, and checks
 * which texts, steps and contacts appear and where presses lead. The show helper completes the
 * data with a restaurant and returns the fake navigator, on which opened screens can be checked.
 * Time and repeated requests play no part here.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Linking } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakeServer } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { rootReducer } from "../../../../src/app/configureStore";
import { texts } from "../../../../src/app/texts";
import { I18n } from "../../../../src/i18n/I18n";
import type { FoodOrderTrackingData } from "../FoodOrderTrackingData";
import { FoodOrderTrackingStatus } from ".";
import type { FoodOrderTrackingStatusProps } from "./FoodOrderTrackingStatusProps";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

const restaurant = { name: "Wok Avenue", phone: "+971 4", logoImage: "wok" };
const rider = { name: "Imran", phone: "+971 50" };

/**
 * The given data is spread last, so a test can replace the restaurant too; props likewise override
 * the defaults, as the rating test does.
 */
function show(data: Partial<FoodOrderTrackingData>, props: Partial<FoodOrderTrackingStatusProps> = {}) {
  const navigator = fakeNavigator();
  render(
    <Provider store={legacy_createStore(rootReducer)}>
      <FoodOrderTrackingStatus
        data={{ restaurant, ...data }}
        orderNr="F1"
        navigator={navigator}
        onSubmitFeedback={() => undefined}
        {...props}
      />
    </Provider>,
  );
  return navigator;
}

// A missing number counts as no step done, and 4 is held at the three steps there are.
test.each([
  [undefined, 0],
  [0, 0],
  [2, 2],
  [3, 3],
  [4, 3],
])("of %s steps done, %i are drawn as complete", (progressBarNumber, complete) => {
  show({ progressBarNumber });
  expect(screen.queryAllByTestId("complete")).toHaveLength(complete);
});

const nudge = { vipNudgeInfo: { nudgeMessage: "Be a member" } };
const external = { isExternal: true, externalOrderMessageTitle: "Their own rider" };
// Each row gives the data, the texts that must appear and those that must not. A rider in the data
// is therefore not enough: a pick-up and an external order both hide him, the first showing the
// restaurant and the second a message with a way to call it. The membership message depends on the
// status, since the same nudge is hidden for a placed order.
test.each<[string, Partial<FoodOrderTrackingData>, string[], string[]]>([
  ["a rider without a vehicle", { rider }, ["Imran", "Your rider"], ["Wok Avenue"]],
  ["a pick-up", { rider, deliveryType: "self_pickup" }, ["Wok Avenue"], ["Imran"]],
  ["another's rider", { rider, ...external }, ["Their own rider", "Call the restaurant"], ["Imran"]],
  ["the membership", { status: "preparing", ...nudge }, ["Be a member"], []],
  ["a placed order", { status: "placed", ...nudge }, [], ["Be a member"]],
  ["an unrateable end", { status: "delivered", noteMessage: "Bye" }, ["Bye"], ["How was the delivery?"]],
])("%s", (_, data, shown, hidden) => {
  show(data);
  for (const text of shown) expect(screen.getByText(text)).toBeDefined();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test("a delivered order takes a rating, and shows the one just given", () => {
  // The server's rating of 2 differs from the 5 just given, so the text below proves which of the
  // two wins.
  const ratingInfo = { deliveryRating: 2, deliveryRatingMetadata: { deliveryRatingAllowed: true } };
  const rating = { deliveryRating: 5 };
  const navigator = show({ status: "delivered", ratingInfo, noteMessage: "Bye" }, { rating });
  expect(screen.getByText("5 · Amazing")).toBeDefined();
  // The note is only for a delivered order that can't be rated; here the stars take its place.
  expect(screen.queryByText("Bye")).toBeNull();
  // Pressing a star sends nothing by itself but opens the rating page with 4 selected, and the old
  // rating handed over is again the 5.
  fireEvent.click(screen.getByRole("button", { name: "4 of 5 stars" }));
  expect(navigator.showModal).toHaveBeenCalledWith({
    screen: "zarn.FoodRatingScreen",
    passProps: expect.objectContaining({
      selectedRating: 4,
      mode: "delivery",
      outletName: "Wok Avenue",
      oldRatingData: rating,
    }),
  });
});

// The call drops the space, while the message keeps it in encoded form along with the plus sign.
// The second row passes a real number despite the declared type, so the code must not rely on
// string methods.
test.each([
  ["+971 50", "tel:+97150", "whatsapp://send?phone=%2B971%2050"],
  [97150 as unknown as string, "tel:97150", "whatsapp://send?phone=97150"],
])("the rider is called and written to by the number alone: %s", (phone, call, message) => {
  const open = vi.spyOn(Linking, "openURL").mockReset().mockResolvedValue(undefined);
  show({ rider: { ...rider, phone } });
  fireEvent.click(screen.getByRole("button", { name: "Call the rider" }));
  fireEvent.click(screen.getByRole("button", { name: "Write to the rider on WhatsApp" }));
  expect(open.mock.calls.flat()).toEqual([call, message]);
});

test("who asks about the membership is shown it, and remembered by the server", async () => {
  const server = fakeServer({});
  const navigator = show({
    status: "preparing",
    vipNudgeInfo: { nudgeMessage: "Be", nudgeButtonText: "See" },
  });
  fireEvent.click(screen.getByRole("button", { name: "See" }));
  expect(navigator.showOverlay).toHaveBeenCalledWith(
    expect.objectContaining({ screen: "zarn.FoodVIPCartOverlayScreen" }),
  );
  // The request is not awaited by the press, so the test waits until its body has reached the
  // server.
  await waitFor(() => expect(server.bodies).toContainEqual({ orderNr: "F1" }));
});
