/*
 * Runs the sheets against a fake server and a fake phone, and checks what a customer's presses
 * lead to: text copied, links followed, requests sent, sheets closed. Analytics and deep links are
 * replaced by spies for the whole file, and the state shared between tests is put back after each
 * one.
 */
import { fireEvent, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { later } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { instantBasket } from "../cart/InstantCartService";
import { InstantFeatureOnboardingScreen } from "../home/InstantFeatureOnboardingScreen/InstantFeatureOnboardingScreen";
import { InstantBundleInfoScreen } from "./InstantBundleInfoScreen/InstantBundleInfoScreen";
import { InstantDescriptionScreen } from "./InstantDescriptionScreen/InstantDescriptionScreen";
import { InstantOfferInfoScreen } from "./InstantOfferInfoScreen/InstantOfferInfoScreen";
import { InstantTooltipScreen } from "./InstantTooltipScreen/InstantTooltipScreen";

const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
const marketplace = "zarninstant";

// Clearing drops the recorded calls but keeps the spies in place. The basket and the selected
// marketplace live outside the screens, so without a reset they would carry over into the next
// test.
afterEach(() => {
  track.mockClear();
  follow.mockClear();
  instantBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

test("an offer hands over its code, and leads to the cart past whatever opened it", async () => {
  const onPress = vi.fn();
  const { phone } = await showScreen(
    InstantOfferInfoScreen,
    { discountCode: "HELLO10", onPress },
    { marketplace, answers: { "discount/details": { title: "10% off" } } },
  );
  await press("Copy the code HELLO10");
  expect(phone.clipboard.setString).toHaveBeenCalledWith("HELLO10");
  await press("See your cart");
  // The opener gets its call exactly once, and from the cart button: copying alone must not close
  // what lies beneath.
  expect(onPress).toHaveBeenCalledOnce();
  expect(follow).toHaveBeenCalledWith(expect.objectContaining({ link: "/cart" }));
});

test("an explanation's button leads on once nothing lies over the page any more", async () => {
  const modal = { title: "Members", ctaText: "Join", ctaUrl: "/page/vip" };
  const { phone } = await showScreen(InstantTooltipScreen, { modal }, { marketplace });
  const gone: string[] = [];
  // Both dismissals and the link write into one array, so that their order can be compared and not
  // just the fact that they happened.
  phone.navigation.dismissAllModals.mockImplementation(async () => void gone.push("modals"));
  phone.navigation.dismissAllOverlays.mockImplementation(async () => void gone.push("overlays"));
  follow.mockImplementation(({ link }) => void gone.push(link));
  await press("Join");
  expect(gone).toEqual(["modals", "overlays", "/page/vip"]);
});

test.each([true, false])("an explanation scrolls, however long it is (as a sheet: %s)", async (isOverlay) => {
  const props = { isOverlay, modal: { infoLines: [{ title: "Delivery" }] } };
  await showScreen(InstantDescriptionScreen, props, { marketplace });
  let place: Element | null = screen.getByText("Delivery");
  // Climbs from the text through its parents until one scrolls. Running out of parents leaves
  // null, which is what the assertion below rules out.
  while (place && getComputedStyle(place).overflowY !== "auto") place = place.parentElement;
  expect(place).not.toBeNull();
});

test("a bundle is added once, however often the button is pressed", async () => {
  // Holds back the reply to bundle/add, so that both clicks fall while the first request is still
  // open.
  const adding = later();
  const { server, navigator } = await showScreen(
    InstantBundleInfoScreen,
    { bundleCode: "movie-night" },
    {
      marketplace,
      answers: {
        "bundle/details": { title: "Movie night", price: 12, strikedPrice: 15, products: [{ sku: "corn" }] },
        "bundle/add": adding.reply,
      },
    },
  );
  const button = screen.getByRole("button", { name: "Add all of it" });
  fireEvent.click(button);
  fireEvent.click(button);
  await settle(20);
  // The reply comes only after both clicks have had time to take effect; answering sooner could
  // let the second click count as a new, rightful one.
  adding.answer({ items: [], count: 0 });
  await settle(400);
  // Bodies and addresses are matched by index, which picks out the bodies sent to bundle/add and
  // leaves the request for the details aside.
  const added = server.bodies.filter((_, index) => server.asked[index]?.endsWith("bundle/add"));
  expect(added).toEqual([{ bundleCode: "movie-night", qty: 1 }]);
  // The successful reply closes the sheet, and does so a single time.
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
});

/**
 * The base for the rows below. A button leading on needs both ctaUrl and ctaText, so emptying
 * either one leaves just the closing button, whose wording closeText can replace.
 */
const popUp = { title: "New", desc: "Tips", ctaUrl: "/page/new", ctaText: "Look" };
test.each([
  ["a way on", popUp, ["Look", "Got it"]],
  ["a link without a word", { ...popUp, ctaText: "" }, ["Got it"]],
  ["a word of its own to close it", { ...popUp, ctaUrl: "", closeText: "Fine" }, ["Fine"]],
])("an introduction with %s", async (_, shown, names) => {
  const onDismiss = vi.fn();
  const props = { onboardingKey: "k1", popUp: shown, onDismiss };
  await showScreen(InstantFeatureOnboardingScreen, props, { marketplace });
  expect(track).toHaveBeenCalledExactlyOnceWith("onboarding_impression", { oc: "k1" });
  const buttons = screen.getAllByRole("button").map((button) => button.getAttribute("aria-label"));
  // The sheet's own Close button is left out, so that names lists just the buttons of the content,
  // in order.
  expect(buttons.filter((name) => name !== "Close")).toEqual(names);
  await press(names[0] ?? "");
  await settle(400);
  expect(onDismiss).toHaveBeenCalledOnce();
  // The first button is the one pressed. With two names it is the one leading on, so 2 - 1 = 1
  // link is followed; with one name it only closes, and 1 - 1 = 0. In either case onDismiss is
  // called once.
  expect(follow).toHaveBeenCalledTimes(names.length - 1);
});
