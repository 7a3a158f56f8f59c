/*
 * Runs both referral screens against a fake phone and fake server answers, and checks what the
 * customer sees, what the phone is asked to do and which requests go out. Answers are keyed by the
 * end of the request's path. The list is replaced by a plain one whose "More" button stands for
 * reaching the end, so a test decides when the next page is asked for.
 */
import { act, screen } from "@testing-library/react";
import { Fragment, type ReactNode } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { FlatListProps } from "../../../src/kit/FlatList";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { InstantReferralHistoryScreen } from "./InstantReferralHistoryScreen/InstantReferralHistoryScreen";
import { InstantReferralScreen } from "./InstantReferralScreen/InstantReferralScreen";
import type { InstantReferralDetails } from "./InstantReferralsService";

// Without a layout no list has an end to be reached.
vi.mock("../../../src/kit/FlatList", () => ({
  // Draws the heading and all rows at once but leaves out the footer, so these tests don't cover
  // NextPage.
  FlatList: ({ data, renderItem, ListHeaderComponent, onEndReached }: FlatListProps<unknown>) => (
    <>
      {ListHeaderComponent as ReactNode}
      {data?.map((item, index) => (
        <Fragment key={index}>{renderItem({ item, index } as never)}</Fragment>
      ))}
      <button type="button" aria-label="More" onClick={() => onEndReached?.()} />
    </>
  ),
}));

/**
 * Replaced for the whole file, so no event really leaves; the calls are kept for comparing.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
const marketplace = "zarninstant";

// The spy and the selected marketplace are shared by all tests here, so both are put back after
// each. mockClear forgets the calls but keeps the replacement in place.
afterEach(() => {
  track.mockClear();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * A usable code; the cases below spoil one field at a time.
 */
const code = { referralCode: "LAYLA1", isEnabled: true, shareMsg: "Try it" };
/**
 * The phone can be passed in, for a test that has to prepare its permissions before the screen
 * asks for them.
 */
const open = (details: InstantReferralDetails, phone = fakePlatform()) =>
  showScreen(InstantReferralScreen, {}, { marketplace, phone, answers: { "referrals/details": details } });

test.each([
  ["not yet the customer's", { ...code, isEnabled: false }],
  ["missing", { ...code, referralCode: "" }],
])("a code that is %s is hidden, and can't be handed on", async (_, referralCodeComponent) => {
  const { phone } = await open({ referralCodeComponent });
  // Nine signs for a code of six letters, and the same nine for an empty one.
  expect(screen.getByText("✱✱✱✱✱✱✱✱✱")).toBeDefined();
  // Both buttons are pressed although disabled; what counts is that nothing reaches the phone.
  await press("Copy your code");
  await press("SHARE");
  expect(phone.clipboard.setString).not.toHaveBeenCalled();
  expect(phone.sharing.open).not.toHaveBeenCalled();
});

test("a code is copied and shared, with the shop's address", async () => {
  const { phone } = await open({ referralCodeComponent: code });
  await press("Copy your code");
  expect(phone.clipboard.setString).toHaveBeenCalledWith("LAYLA1");
  expect(screen.getByText("Code copied")).toBeDefined();
  await press("SHARE");
  expect(phone.sharing.open).toHaveBeenCalledWith({
    message: "Try it",
    title: "LAYLA1",
    url: expect.stringContaining("quickos"),
  });
  // The whole list is compared, in order, so an additional or repeated event fails the test too.
  // The visit comes first, as it is tracked on mounting.
  expect(track.mock.calls.map(([event]) => event)).toEqual(["page_referrals", "copy_ref", "share_ref"]);
});

test("who has silenced the app is warned until the phone's settings say otherwise", async () => {
  const phone = fakePlatform();
  // Set before the screen opens, because the hook checks as soon as it mounts.
  phone.permissions.check.mockResolvedValue("blocked");
  // Zero credits show that the warning doesn't depend on having earned anything.
  await open({ showNotificationsDisabledMsg: true, earnedCreditsComponent: { creditsEarned: 0 } }, phone);
  await press(/Allow notifications/);
  expect(phone.permissions.openSettings).toHaveBeenCalledOnce();
  // The new answer has no effect by itself; the app has to leave and return before the hook asks
  // again.
  phone.permissions.check.mockResolvedValue("granted");
  await act(async () => sendToBackground());
  await act(async () => bringToForeground());
  expect(screen.queryByText(/Allow notifications/)).toBeNull();
});

// The second case is a formatted string, which passes only if the amount is parsed: "1,250.50"
// compared directly with 0 would leave the row disabled.
test.each([12.5, "1,250.50"])("credits of %j lead to the friends who brought them", async (creditsEarned) => {
  // The cast lets the string through a type that promises a number.
  const earnedCreditsComponent = { creditsEarned: creditsEarned as number, subtitle: "Earned" };
  const { navigator } = await open({ earnedCreditsComponent });
  await press(/Earned/);
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.InstantReferralHistoryScreen",
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
});

// The summary is sent on purpose, to show that it is the empty list that keeps it off the page.
test("a customer without friends here is told so, without a summary of nothing", async () => {
  const answers = { "referrals/history": { referrals: [], summary: { totalReferrals: 0 }, totalPages: 1 } };
  const { server } = await showScreen(InstantReferralHistoryScreen, {}, { marketplace, answers });
  await settle();
  expect(screen.getByText("Nobody yet")).toBeDefined();
  expect(screen.queryByText("Friends invited")).toBeNull();
  // A single request: an empty first page doesn't lead to a second.
  expect(server.bodies).toEqual([{ pageNo: 1 }]);
});

// Page 2 sends an empty summary, which would wipe out the 40 and the 7 if getPage let it through.
test("what the first page says of all friends stays, whatever a further one says", async () => {
  const summary = { creditsEarned: 40, totalReferrals: 7 };
  const pages = [
    { title: "Your friends", summary, referrals: [{ title: "Omar" }], totalPages: 2 },
    { referrals: [{ title: "Sara" }], summary: {} },
  ];
  // Each request takes the next page off the array, so the answers follow the order of the
  // requests.
  const answers = { "referrals/history": () => pages.shift() };
  const { server } = await showScreen(InstantReferralHistoryScreen, {}, { marketplace, answers });
  await press("More");
  // The second press comes after the last page: totalPages is 2, so it must not send a third
  // request.
  await press("More");
  expect(server.bodies).toEqual([{ pageNo: 1 }, { pageNo: 2 }]);
  // The pattern also fixes the order on the page: summary, heading, then the rows of page 1 before
  // those of page 2.
  expect(document.body.textContent).toMatch(/40.*7.*Your friends.*Omar.*Sara/);
});
