/*
 * Shows screens that need a customer, taken from the app's own tables by name, and checks what a
 * lost session does to them. Each test starts with customer 1 signed in, then loses the session
 * through a 401 reply or a dispatched sign-out. "Sign in" has to appear in place of the content,
 * and where the test goes on, a dispatched `signInSuccess` plays the outcome of signing in. What
 * was chosen or typed before must then still be there for the same customer.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { BackHandler } from "react-native";
import { expect, test, vi } from "vitest";
import { pressBack } from "../../shell/react-native/backHandler";
import { later, Refused } from "../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../shell/testing/showScreen";
import { screens } from "../app/screens";
import type { ScreenComponent, Screens } from "../navigation/screens";
import { CustomerActions } from "./CustomerActions";

/**
 * Merges the tables into one, so a screen is found by name whichever table holds it. Of two
 * entries with the same name the later one wins.
 */
const all: Screens = Object.assign({}, ...screens);

test("a customer whom the server has forgotten signs in where their orders were, and finds them there", async () => {
  const Orders = (await all.OrdersV2Screen?.load())?.default as ScreenComponent<object>;
  // The 401 answers the orders and also the question who the customer is, so asking the server
  // again can't restore the session.
  const forgotten = new Refused("Please sign in to continue.", 401);
  const { server, navigator, store } = await showScreen(
    Orders,
    {},
    {
      answers: { "v2/orders": forgotten, "customer/get": forgotten },
      actions: [CustomerActions.signInSuccess({ id: 1 })],
    },
  );
  await settle(50);
  await press("Sign in");
  expect(navigator.showModal).toHaveBeenCalledOnce();
  // Replaced before the sign-in is dispatched, because a reload that the sign-in sets off would
  // otherwise meet the 401 again.
  server.replies["v2/orders"] = {
    dataGroups: [{ title: "In progress", itemCount: 1, data: [{ orderNr: "N1", items: [] }] }],
  };
  store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
  // `findByText` waits, as the orders arrive only some time after the sign-in.
  expect(await screen.findByText("N1")).toBeTruthy();
});

// Each row holds the marketplace, the name in the table and the props the screen is opened with;
// the test's title uses the first two. `as const` keeps the names literal, so the compiler can
// check them as keys of the table.
test.each([
  ["zarn", "EmailVerificationScreen", {}],
  ["zarn", "LoyaltyCallMeBackScreen", {}],
  ["zarn", "OrderConfirmChangesScreen", { orderNumber: "N1", updateType: "address" }],
  ["zarn", "OrderConfirmChangesScreen", { orderNumber: "N1", updateType: "date", isOverlay: true }],
  ["zarn", "ReturnTrackingScreen", { returnItemNr: "R1" }],
  ["zarn", "SpinTheWheelRewardsScreen", {}],
  ["zarn", "TradeInConfirmationScreen", { product: {}, selectedAssetId: "A1" }],
  ["zarn", "TradeInOrderDetailsScreen", { tradeinRef: "T1" }],
  ["zarn", "VIPOffersScreen", { campaignCode: "c1" }],
  ["zarn", "VIPPaymentScreen", {}],
  ["zarn", "VIPManageMembershipScreen", {}],
  ["zarn", "VIPReferralsScreen", {}],
  ["zarn", "VIPSavingsOverviewScreen", {}],
  ["zarn", "WishlistManageOverlayScreen", { skuConfig: "Z1" }],
  ["zarn", "WishlistScreen", {}],
  ["daily", "DailyAddressSelectScreen", {}],
  ["daily", "DailySubscriptionSlotsScreen", {}],
  ["daily", "GroceryComplaintsScreen", {}],
  ["daily", "GroceryHelpCenterScreen", { orderNr: "G1" }],
  ["daily", "GroceryOrderDetailsScreen", { orderNr: "G1" }],
  ["daily", "GroceryPaymentCardsScreen", {}],
  ["money", "MoneyContactsScreen", { intent: "SEND" }],
  ["money", "MoneyCreditsRequestReceivedDetailsScreen", { requestId: "RQ1" }],
  ["money", "MoneyHistoryScreen", {}],
  ["money", "MoneyOtpScreen", { transferCode: "TR1" }],
  ["rerududire", "HTBasketScreen", { storeCode: "noor" }],
  ["rerududire", "HTOrderDetails", { orderNr: "HT1" }],
  ["rerududire", "HTPaymentReview", { orderNr: "HT1" }],
  ["rerududire", "HTReplacementScreen", { orderNr: "HT1" }],
  ["rerududire", "HTTrackOrderScreen", { orderNr: "HT1" }],
  ["rerududire", "HTVerifyNumberScreen", { phoneNumber: "+971501112233" }],
  ["zarninstant", "InstantBuyAgainScreen", { orderNr: "Q1" }],
  ["zarninstant", "InstantOrderDetailsScreen", { orderNr: "Q1" }],
  ["zarninstant", "InstantOrderHelpScreen", { orderNr: "Q1" }],
  ["zarninstant", "InstantOrderRatingSubmitScreen", { orderNumber: "Q1", location: "orders" }],
  ["zarninstant", "InstantOrderTrackingScreen", { orderNr: "Q1" }],
  ["zarninstant", "InstantReferralHistoryScreen", {}],
  ["zarninstant", "InstantReferralScreen", {}],
  ["zarninstant", "InstantRefundInfoScreen", { orderNr: "Q1" }],
] as const)("in %s, whom the server has forgotten signs in at the %s", async (marketplace, name, props) => {
  const Screen = (await all[name]?.load())?.default as ScreenComponent<object>;
  const answers = { "": new Refused("Please sign in to continue.", 401) };
  const actions = [CustomerActions.signInSuccess({ id: 1 })];
  const { navigator } = await showScreen(Screen, props, { marketplace, answers, actions });
  // The refusal has to arrive before there is a button to press.
  await settle(50);
  await press("Sign in");
  expect(navigator.showModal).toHaveBeenCalledOnce();
});

test("what was typed is still there after another sign-in, and gone for somebody else", async () => {
  const Review = (await all.ReviewProductScreen?.load())?.default as ScreenComponent<object>;
  const forgotten = new Refused("Please sign in to continue.", 401);
  const { server, store } = await showScreen(
    Review,
    { orderNumber: "N1" },
    {
      answers: {
        "product-reviews/list": { data: [{ item: { skuConfig: "Z1", catalogCode: "c1", title: "Phone" } }] },
        "customer/get": forgotten,
      },
      actions: [CustomerActions.signInSuccess({ id: 1 })],
    },
  );
  // Looked up anew at each call, since the input may be another element after a change of
  // customer, and a kept reference would still show the old value.
  const field = () => screen.getByPlaceholderText<HTMLInputElement>("In a few words");
  await press("4 of 5 stars");
  fireEvent.change(field(), { target: { value: "Rings" } });
  // Set only after the text is typed, so that the session is lost in the middle of the work: the
  // next press on the stars is the one refused.
  server.replies["product-reviews/create"] = forgotten;
  await press("5 of 5 stars");
  await settle(50);
  expect(screen.getByRole("button", { name: "Sign in" })).toBeTruthy();
  // Queries by role leave out hidden elements, while the one by placeholder finds them too. An
  // empty list therefore means that no field can be reached, not that the form is unmounted, and
  // the check after the sign-in goes by role for the same reason.
  expect(screen.queryAllByRole("textbox")).toEqual([]);
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
  expect(screen.getAllByRole("textbox")).toContain(field());
  expect(field().value).toBe("Rings");

  // No sign-out comes in between: the change of id from 1 to 2 alone has to empty the field.
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 2 })));
  await settle();
  expect(field().value).toBe("");
});

test("a sheet makes way for the sign-in, and is there again as it was", async () => {
  const Days = (await all.ShipmentRescheduleScreen?.load())?.default as ScreenComponent<object>;
  const { phone, store } = await showScreen(
    Days,
    { orderNumber: "N1", onDeliveryDateChanged: () => undefined },
    {
      answers: { reschedule_dates: { dates: [{ date: "2026-12-28", text: "Mon" }] } },
      actions: [CustomerActions.signInSuccess({ id: 1 })],
    },
  );
  const { emit, mergeOptions } = phone.navigation;
  // Looks at the latest merge of options only and gives undefined if that one had no overlay part,
  // so both `false` and `true` must have been set expressly.
  const takesTouches = () => mergeOptions.mock.lastCall?.[1].overlay?.interceptTouchOutside;
  // The only date on offer; that it is still checked at the end proves the sheet kept its state.
  fireEvent.click(screen.getByRole("radio"));
  await act(async () => void store.dispatch(CustomerActions.signOutSuccess()));
  await press("Sign in");
  expect(screen.queryByRole("dialog")).toBeNull();
  // An overlay that went on intercepting touches outside itself would keep them from the sign-in.
  expect(takesTouches()).toBe(false);
  // Plays the event that tells of the closed sign-in modal. It comes first without a sign-in, when
  // the sheet must return and still ask for one, and then after a sign-in.
  const closeSignIn = () =>
    act(async () => emit.modalDismissed({ componentId: "signIn", componentName: "zarn.SignInScreen" }));
  await closeSignIn();
  expect(takesTouches()).toBe(true);
  await press("Sign in");
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
  // The screen beneath is seen again before the sheet, which hears the back key first all the same.
  const below = vi.fn(() => true);
  // `BackHandler` asks the latest listener first. `below` is added while the sheet is still away
  // and would win, and by returning true end the matter, unless the sheet registers again on its
  // return.
  const subscription = BackHandler.addEventListener("hardwareBackPress", below);
  await closeSignIn();
  expect(takesTouches()).toBe(true);
  expect(screen.getByRole("radio").getAttribute("aria-checked")).toBe("true");
  pressBack();
  expect(below).not.toHaveBeenCalled();
  // The listeners outlive a test, and this one would answer back presses in the next.
  subscription.remove();
});

test("why somebody leaves the membership is kept while they sign in again, whatever they press meanwhile", async () => {
  const Leaving = (await all.VIPCancelMembershipScreen?.load())?.default as ScreenComponent<object>;
  // Two pages, so the reason is chosen on the second, after "Go on". A screen that started afresh
  // would be at the first again.
  const pages = [{ pageType: "info", buttons: [{ cta: "/cancel", text: "Go on" }] }, { pageType: "survey" }];
  const { navigator, store } = await showScreen(
    Leaving,
    {},
    {
      answers: {
        "cancel-reasons": { cancelReasons: [{ reasonCode: "price", text: "Too dear" }] },
        touchpoints: { cancelMembership: { pages } },
      },
      actions: [CustomerActions.signInSuccess({ id: 1 })],
    },
  );
  await press("Go on");
  fireEvent.click(screen.getByRole("radio"));
  await act(async () => void store.dispatch(CustomerActions.signOutSuccess()));
  expect(screen.getByRole("button", { name: "Sign in" })).toBeTruthy();
  // Pressed while the sign-in is asked for: it must neither close the screen nor move it off the
  // survey.
  pressBack();
  expect(navigator.pop).not.toHaveBeenCalled();
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
  // `getByRole` throws when there is no radio, so this proves the page as well as the choice.
  expect(screen.getByRole("radio").getAttribute("aria-checked")).toBe("true");
});

test("a profile whose saving a lost session has ended isn't called saved after the next sign-in", async () => {
  const Profile = (await all.ProfileEditScreenV2?.load())?.default as ScreenComponent<object>;
  const customer = { id: 1, firstName: "Layla" };
  // Only the reply of `later()` is taken and nothing here completes it, so the saving is still
  // under way when the session ends.
  const { store, server } = await showScreen(
    Profile,
    {},
    {
      answers: { "nationality-countries": { countries: [] }, "customer/update": later().reply },
      actions: [CustomerActions.signInSuccess(customer)],
    },
  );
  const field = () => screen.getByLabelText<HTMLInputElement>("First name");
  fireEvent.change(field(), { target: { value: "Lulu" } });
  await press("Save");
  await act(async () => void store.dispatch(CustomerActions.signOutSuccess()));
  // The store gets "Layla" again, yet the typed "Lulu" has to stay in the field.
  await act(async () => void store.dispatch(CustomerActions.signInSuccess(customer)));
  expect(field().value).toBe("Lulu");
  expect(screen.queryByText("Your profile is saved.")).toBeNull();
  server.replies["customer/update"] = { ...customer, firstName: "Lulu" };
  // A second saving must be possible: the one cut short may not leave the button waiting.
  await press("Save");
  expect(screen.getByText("Your profile is saved.")).toBeTruthy();
});
