/*
 * Mounts the wallet screen on a fake phone and a fake server, then checks what is shown, what is
 * asked of the server and where presses lead. The usual way in is `open`, which puts a signed-in
 * customer or a guest before the same stock answers. Tests replace entries of `server.replies`
 * while the screen is mounted, so a changed text proves that another fetch took place. The test of
 * the guide mounts the screen by itself, since it needs a phone that has not stored the flag yet.
 */
import { act, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { Refused, type Reply } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { MoneyInfoActions } from "../MoneyInfoActions";
import { MoneyHomeScreen } from "./MoneyHomeScreen";

const omar = { customerCode: "C1", name: "Omar", email: "omar@mail.example", phoneNumber: "+971501112233" };
/**
 * The two balances differ, so finding 640.00 can't be a mistaken match of the total.
 */
const config = {
  totalBalance: 660,
  transferableBalance: 640,
  limits: { recentsCount: 6 },
  tooltip: { content: [{ title: "Why?", description: "So." }], image: "a.png", imageTitle: "Shops" },
};

/**
 * The answers given come last in the spread and so replace the stock ones by their path, while the
 * rest stay. With nothing given, the customer is signed in and has one recent recipient.
 */
async function open(answers: Record<string, Reply> = {}, isSignedIn = true) {
  const phone = fakePlatform();
  // Marks the guide as seen. Otherwise it would open as a modal too and spoil the exact list of
  // modals that the guest's test expects.
  phone.storage.items.set("@ZarnAppStore:isMoneyGuideSeen", "YES");
  return showScreen(
    MoneyHomeScreen,
    {},
    {
      answers: { "transfer/config": config, "transfer/recent": [omar], ...answers },
      marketplace: "money",
      phone,
      actions: [isSignedIn ? CustomerActions.signInSuccess({ id: "1" }) : CustomerActions.signOutSuccess()],
    },
  );
}

test("the wallet shows what there is, and whom to send some", async () => {
  const { navigator, server } = await open();
  expect(server.asked).toContain("get /transfer/recent");
  expect(screen.getByText("640.00", { exact: false })).toBeTruthy();
  await press(/Available to transfer/);
  expect(navigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.MoneyTransferableBalanceInfoScreen",
    passProps: config.tooltip,
  });
  // The sheet covers the screen by now.
  await settle(700);
  await press(/Omar/);
  expect(navigator.push.mock.calls.flat()).toMatchObject([
    { screen: "zarn.MoneySendAmountSelectionScreen", passProps: { recipient: omar } },
  ]);
});

test("a banner opens pages of the web, and Money's own by their links", async () => {
  const banner = (targetUrl: string) => ({ imageUrl: `${targetUrl}.png`, targetUrl });
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(() => undefined);
  const { navigator, store, server } = await open({
    "transfer/config": { ...config, banners: [banner("https://partner.example/offer")] },
  });
  await press("Offer 1");
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ passProps: expect.objectContaining({ uri: "https://partner.example/offer" }) }),
  );
  expect(follow).not.toHaveBeenCalled();
  const link = "https://money.zarn.example/faq";
  // The new banner bears the same label, Offer 1, so the old one has to be replaced by a fetch
  // before the second press means anything.
  server.replies["transfer/config"] = { ...config, banners: [banner(link)] };
  await act(async () => void store.dispatch(MoneyInfoActions.fetchInfo()));
  await settle();
  await press("Offer 1");
  expect(follow).toHaveBeenCalledExactlyOnceWith({ link, payload: "inAppDeepLink" });
});

test("who comes back after a while sees what a friend has sent meanwhile", async () => {
  const { navigator, server } = await open();
  // The screen already shows 640 here, and 840 can only appear through a later fetch.
  server.replies["transfer/config"] = { ...config, transferableBalance: 840 };
  const comeBackAfter = async (milliseconds: number) => {
    navigator.disappear();
    // Moves just the next reading of the clock. The argument is worked out before the value is
    // queued, so it still uses the real time.
    vi.spyOn(Date, "now").mockReturnValueOnce(Date.now() + milliseconds);
    navigator.appear();
    await settle();
  };
  // 10,000 ms is less than the 60,000 that make a balance old, so nothing is asked and the age
  // goes on counting from the first fetch.
  await comeBackAfter(10_000);
  expect(screen.queryByText("840.00", { exact: false })).toBeNull();
  // The limit itself counts as old, because the age is compared with >=.
  await comeBackAfter(60_000);
  expect(screen.getByText("840.00", { exact: false })).toBeTruthy();
});

test("a guest is asked to sign in, also by the buttons, and nobody else's friends are fetched", async () => {
  const { navigator, server } = await open({}, false);
  expect(server.asked).not.toContain("get /transfer/recent");
  await press("SEND CREDITS");
  await press("Sign in");
  // One modal comes from the send button and one from the invitation. The list must match in
  // length, so a third would fail the test.
  expect(navigator.showModal.mock.calls.flat()).toMatchObject([
    { screen: "zarn.SignInScreen" },
    { screen: "zarn.SignInScreen" },
  ]);
  // 2 is the index of the account's tab, which the invitation selects as well as opening the
  // sign-in.
  expect(navigator.switchToTab).toHaveBeenLastCalledWith(2);
});

test("a guest whom the server tells nothing still finds the way in", async () => {
  // The load fails here, but the page of failure is kept for those who aren't signed out.
  await open({ "transfer/config": new Refused("Sign in first", 401) }, false);
  expect(screen.queryByRole("alert")).toBeNull();
  expect(screen.getByRole("button", { name: "Sign in" })).toBeTruthy();
});

test("a newcomer sees what a friend has sent along, and a guest nobody's balance", async () => {
  const { server, store } = await open({ "transfer/config": new Refused("Sign in first", 401) }, false);
  server.replies["transfer/config"] = { ...config, transferableBalance: 50 };
  // Nothing here asks for the balance directly: the change of customer has to bring the fetch
  // about.
  await act(async () => void store.dispatch(CustomerActions.signUpSuccess({ id: 2 })));
  await settle();
  expect(screen.getByText("50.00", { exact: false })).toBeTruthy();
  // Set before signing out, so that the guest's own fetch is refused and the 50.00 has to go
  // without a new figure to take its place.
  server.replies["transfer/config"] = new Refused("Sign in first", 401);
  await act(async () => void store.dispatch(CustomerActions.signOutSuccess()));
  await settle();
  expect(screen.queryByText("50.00", { exact: false })).toBeNull();
});

test("failures can be tried again, the page's and that of the recents alone", async () => {
  const { server } = await open({
    "transfer/config": new Refused("Closed"),
    "transfer/recent": new Refused("Busy"),
  });
  // `getByRole` throws when it finds two alerts, so this also shows that the page's failure stands
  // alone, without that of the recents.
  expect(screen.getByRole("alert").textContent).toBe("Closed");
  server.replies["transfer/config"] = config;
  await press("Try again");
  // With the config answered, the page is drawn and the recents report a failure of their own.
  expect(screen.getByRole("alert").textContent).toBe("Busy");
  server.replies["transfer/recent"] = [];
  await press("Try again");
  expect(screen.getByText("Nobody here yet")).toBeTruthy();
});

test("newcomers are shown around once", async () => {
  const phone = fakePlatform();
  // The three visits share one phone, so what one of them stores is there for the next.
  const show = () => showScreen(MoneyHomeScreen, {}, { phone, marketplace: "money" });
  // What a link opens comes first, and takes nothing away.
  Marketplace.linkFollowedAt = Date.now();
  const linked = await show();
  linked.unmount();
  // This is state of the class and outlives the unmounted screen. Left as it was, it would hold
  // the guide back on the next visit too.
  Marketplace.linkFollowedAt = 0;
  expect(linked.navigator.showModal).not.toHaveBeenCalled();
  const first = await show();
  expect(first.navigator.showModal.mock.calls.flat()).toMatchObject([{ screen: "zarn.MoneyGuideScreen" }]);
  first.unmount();
  // The flag was stored once the first guide had been shown, so this visit stops at reading it.
  const second = await show();
  expect(second.navigator.showModal).not.toHaveBeenCalled();
});
