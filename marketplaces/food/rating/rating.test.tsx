/*
 * Tests the rating screen, the thanks, the home's question and the inset of the pills, with a fake
 * server, a fake navigator and fake timers. For the rating screen, open renders it and waits until
 * the star's save has been answered; a test then presses, changes the server's reply where needed,
 * and reads what was sent, tracked and navigated. The spies on track and alert are shared by the
 * tests and cleared before each.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import type { FoodOrderRatingData } from "../FoodOrderRatingData";
import FoodExperienceRatingScreen from "./FoodExperienceRatingScreen";
import FoodRatingScreen, { type FoodRatingScreenProps } from "./FoodRatingScreen";
import { getEndInset } from "./FoodRatingScreen/Pills";
import FoodRatingThankyouScreen from "./FoodRatingThankyouScreen";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);

beforeEach(() => {
  // Must come before anything renders, as the delays of 100 and 2000 would otherwise run in real
  // time.
  vi.useFakeTimers();
  // mockClear forgets the calls but keeps the implementation that does nothing.
  track.mockClear();
  alert.mockClear();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
afterEach(() => vi.useRealTimers());

/**
 * Advances the fake clock within act, so that state updates are drawn before the next line. The
 * async form lets promises settle too, so 0 is enough for an answer that is ready.
 */
const settle = (time = 0) => act(() => vi.advanceTimersByTimeAsync(time));
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
const page = () => document.body.textContent ?? "";

const asked: FoodOrderRatingData = {
  deliveryRatingMetadata: { deliveryRatingAllowed: true },
  foodPillsOptions: [{ code: "hot", name: "Still hot" }],
  foodItemSuggestionsOptions: [{ itemHash: "t1", itemName: "Tea" }],
};
/**
 * The test's own fields come last and the merge is shallow, so { deliveryRatingMetadata: {} }
 * takes away the permission that asked gives.
 */
const answer = (rating: FoodOrderRatingData) => ({ data: { data: { ...asked, ...rating } } });

async function open(props: Partial<FoodRatingScreenProps> = {}, reply: unknown = answer({ foodRating: 4 })) {
  const server = fakeServer({ "set-order-rating": reply });
  const navigator = fakeNavigator();
  const onSubmitFeedback = vi.fn();
  const view = render(
    <FoodRatingScreen
      componentId="rating"
      orderNr="F1"
      outletName="Wok Avenue"
      mode="food"
      selectedRating={4}
      {...{ navigator, onSubmitFeedback }}
      {...props}
    />,
  );
  // As long as UNTIL_SHOWN in useRating; with less, the screen would still be loading.
  await settle(100);
  return { ...view, server, navigator, onSubmitFeedback };
}

/**
 * isRateable and placedAt are no part of a review, and the requests below must not contain them.
 */
const known = {
  foodRating: 5,
  pills: ["hot"],
  review: "Good",
  isRateable: true,
  placedAt: "2026-05-04T10:00:00Z",
};
// Each row gives the props and the review expected in the request. In the second a delivery star
// joins the old food stars; in the third a new food star replaces the old 5.
test.each<[Partial<FoodRatingScreenProps>, object]>([
  [{}, { foodRating: 4 }],
  [
    { mode: "delivery", selectedRating: 2, oldRatingData: known },
    { foodRating: 5, pills: ["hot"], review: "Good", deliveryRating: 2 },
  ],
  [
    { selectedRating: 1, oldRatingData: known },
    { foodRating: 1, pills: ["hot"], review: "Good" },
  ],
])("the star of %o is saved once, with what was said before", async (props, sent) => {
  const { server, navigator, onSubmitFeedback } = await open(props);
  // Coming back makes a second impression but must not save the star again.
  act(() => navigator.disappear());
  act(() => navigator.appear());
  await settle();
  expect(server.bodies).toEqual([{ orderNr: "F1", ...sent }]);
  // The server's answer is handed on and not what was sent, so foodRating is 4 whatever the row.
  expect(onSubmitFeedback).toHaveBeenCalledExactlyOnceWith({ ...asked, foodRating: 4 });
  expect(track.mock.calls.filter(([event]) => event === "rating_screen_impression")).toHaveLength(2);
});

const rider = { deliveryRatingAllowed: true, riderName: "Yusuf" };
// The last column says whether the words are on the page. Delivery stars in the answer hide the
// card only in food mode, and only if the old data lacks them. So "rated by the server" hides it,
// while "rated" has old stars and "Yusuf's and rated" is in delivery mode.
test.each<[string, Partial<FoodRatingScreenProps>, FoodOrderRatingData, RegExp, boolean]>([
  ["not asked about", {}, { deliveryRatingMetadata: {} }, /How was the delivery/, false],
  ["nobody's yet", {}, {}, /How was the delivery\?/, true],
  ["Yusuf's", {}, { deliveryRatingMetadata: rider }, /How did they do\?Yusuf/, true],
  ["rated", { oldRatingData: { deliveryRating: 5 } }, { deliveryRating: 2 }, /Your delivery wasBad/, true],
  ["rated by the server", {}, { deliveryRating: 2 }, /Your delivery was/, false],
  [
    "Yusuf's and rated",
    { mode: "delivery" },
    { deliveryRating: 2, deliveryRatingMetadata: rider },
    /Delivered by YusufBad/,
    true,
  ],
])("a delivery that is %s", async (_, props, rating, words, isShown) => {
  await open(props, answer({ foodRating: 4, ...rating }));
  expect(words.test(page())).toBe(isShown);
  expect(page().includes("Your order from Wok Avenue")).toBe(props.mode !== "delivery");
});

test("all that the customer says is handed in once, and thanked for", async () => {
  const { server, navigator, onSubmitFeedback } = await open();
  for (const name of ["Still hot", "Tea"]) fireEvent.click(screen.getByRole("checkbox", { name }));
  press("Tell us about the food");
  // The overlay itself isn't rendered, so the test takes the onDismiss meant for it and calls that
  // in its place.
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as never as [
    { passProps: { onDismiss: (text: string) => void } },
  ];
  act(() => passProps.onDismiss("Crisp"));
  // The first try fails: the customer gets an alert and stays on the screen.
  server.replies["set-order-rating"] = new Refused("Down", 500);
  press("Send rating");
  await settle();
  expect(alert).toHaveBeenCalledOnce();
  expect(navigator.push).not.toHaveBeenCalled();

  server.replies["set-order-rating"] = answer({ foodRating: 4, review: "Crisp" });
  press("Send rating");
  // Comes while the first press is still saving, and is ignored.
  press("Send rating");
  await settle();
  const said = {
    foodRating: 4,
    pills: ["hot"],
    deliveryPills: [],
    selectedItemHashes: ["t1"],
    review: "Crisp",
    deliveryReview: "",
  };
  // After the star's own save there are two bodies, the refused one and the one that went through.
  // They are alike, so the failure lost nothing. deliveryRating is absent, as 0 stars aren't sent.
  expect(server.bodies.slice(1)).toEqual([
    { orderNr: "F1", ...said },
    { orderNr: "F1", ...said },
  ]);
  expect(onSubmitFeedback).toHaveBeenLastCalledWith(expect.objectContaining({ review: "Crisp" }));
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({ screen: "zarn.FoodRatingThankyouScreen" });
  // Tracking gets the choices as they are, so here the 0 does appear, as dr.
  expect(track).toHaveBeenLastCalledWith("rating_screen_click", {
    oid: "F1",
    fr: 4,
    hr: true,
    dr: 0,
    hd: false,
    fp: ["hot"],
    dp: [],
    mode: "food",
  });

  // Once the thanks have been pushed the button works again. The star, the refused try, the saved
  // one and this one make four.
  press("Send rating");
  await settle();
  expect(server.bodies).toHaveLength(4);
});

test("who closes the rating before it has arrived isn't thanked, but heard", async () => {
  const { server, navigator, onSubmitFeedback, unmount } = await open();
  // Holds the answer back, so that the screen can be unmounted first.
  const slow = later();
  server.replies["set-order-rating"] = slow.reply;
  press("Send rating");
  unmount();
  slow.answer(answer({ foodRating: 5 }));
  await settle();
  expect(onSubmitFeedback).toHaveBeenLastCalledWith(expect.objectContaining({ foodRating: 5 }));
  expect(navigator.push).not.toHaveBeenCalled();
});

test("a star that couldn't be saved isn't lost", async () => {
  // The star's own save is refused, which leads to the error view and not to an alert.
  const { server } = await open({}, new Refused("Down", 500));
  expect(page()).toContain("Down");
  server.replies["set-order-rating"] = answer({ foodRating: 4 });
  press("Try again");
  await settle(100);
  // The retry sends the same star, without the customer having to choose it again.
  expect(server.bodies).toEqual([
    { orderNr: "F1", foodRating: 4 },
    { orderNr: "F1", foodRating: 4 },
  ]);
  expect(page()).toContain("Good");
});

test("the thanks close by themselves, unless the customer has gone back", async () => {
  const navigator = fakeNavigator();
  const { unmount } = render(<FoodRatingThankyouScreen componentId="thanks" navigator={navigator} />);
  await settle(2000);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  unmount();
  // Unmounted at once, which clears the timer, so the count stays at one.
  render(<FoodRatingThankyouScreen componentId="thanks" navigator={navigator} />).unmount();
  await settle(2000);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

test("a star of the home's question closes it and leads to the rating", async () => {
  const navigator = fakeNavigator();
  // Gathers callbacks, events and navigation in one list, so that their order can be checked.
  const steps: string[] = [];
  navigator.showModal.mockImplementation(async () => steps.push("rating"));
  track.mockImplementation((event) => void steps.push(event));
  const todoRating = { orderNr: "F1", name: "Wok Avenue", placedAt: "2026-05-04T10:00:00Z" };
  render(
    <FoodExperienceRatingScreen
      componentId="question"
      onDismiss={() => steps.push("dismissed")}
      {...{ navigator, todoRating }}
    />,
  );
  press("2 of 5 stars");
  // A second star comes too late: rt stays 2, and the rating opens once.
  press("3 of 5 stars");
  await settle(1000);
  // The implementation set above would outlive this test, as mockClear doesn't remove it.
  track.mockImplementation(() => undefined);
  expect(steps).toEqual(["rating_popup_impression", "dismissed", "rating_popup_click", "rating"]);
  expect(track).toHaveBeenLastCalledWith("rating_popup_click", { oid: "F1", rt: 2 });
  const passProps = { orderNr: "F1", outletName: "Wok Avenue", selectedRating: 2, mode: "food" };
  expect(navigator.showModal).toHaveBeenCalledWith({ screen: "zarn.FoodRatingScreen", passProps });
});

test("the home's question is over also when a link takes it away", () => {
  const onDismiss = vi.fn();
  const question = { navigator: fakeNavigator(), todoRating: { orderNr: "F1" }, onDismiss };
  // Unmounted without a press; onDismiss must still be called, and just once.
  render(<FoodExperienceRatingScreen componentId="question" {...question} />).unmount();
  expect(onDismiss).toHaveBeenCalledOnce();
});

// Three crosses of 14 make 42. a and c take 28 of it and leave 14; a, b and c leave 0; d isn't
// among the first three and changes nothing.
test.each([
  [[], 42],
  [["a", "c"], 14],
  [["a", "b", "c", "d"], 0],
  [["d"], 42],
])("with %j chosen of a to d, %i points stay free at the end", (chosen, inset) => {
  expect(
    getEndInset(
      ["a", "b", "c", "d"].map((code) => ({ code })),
      chosen,
    ),
  ).toBe(inset);
});
