/*
 * Renders the returns list against a fake server and navigator and checks where each part of a
 * card leads. The first test follows the status, the details and the conversation, including two
 * presses in quick succession. The second holds back the server's answer to see what stays on
 * screen during a reload. Both start from the same helper, which waits until the list is drawn.
 */
import { act, fireEvent, render, screen, waitFor, within } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { ReturnsListScreen } from "./ReturnsListScreen";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

const status = { code: "approved", displayName: "Approved" };
/**
 * R1 has a conversation but no unread count; R2 has a count but no conversation, and neither date
 * nor status.
 */
const items = [
  {
    returnItemNr: "R1",
    itemCreatedAt: "2026-05-10T23:30:00",
    reason: "Too small",
    status,
    isChatInitiated: true,
  },
  { returnItemNr: "R2", reason: "Broken", isChatInitiated: false, numberOfUnreadMessages: 3 },
];
type Opened = { screen: string; passProps: Record<string, () => void> };
/**
 * Lists the requests of all calls so far, oldest first.
 */
const opened = (open: ReturnType<typeof fakeNavigator>["push"]) =>
  open.mock.calls.map(([request]) => request as Opened);

async function open(list: object) {
  const server = fakeServer({ "return_item/list": list });
  const navigator = fakeNavigator();
  render(
    <Provider store={legacy_createStore(rootReducer)}>
      <ReturnsListScreen componentId="returns" navigator={navigator} />
    </Provider>,
  );
  // R2 is the last entry, so finding it means that the answer has arrived and the list is drawn.
  await screen.findByText(/R2/);
  return { server, navigator };
}

test("a card leads to its details, to what its status means and to its conversation", async () => {
  const { navigator } = await open({ items });
  // The return was created at 23:30, so a shift of one hour forward between time zones would
  // already show May 11.
  expect(screen.getByText(/May 10, 2026/)).toBeDefined();
  // R2 counts three unread messages, but without a conversation it has no mail button to show
  // them.
  expect(screen.queryByText("3")).toBeNull();
  // The answer carries no isTrackingAvailable, which the screen treats as false.
  expect(screen.queryByText("Follow the pick-up")).toBeNull();

  fireEvent.click(screen.getByText("Approved"));
  const [explanation] = opened(navigator.showOverlay);
  expect(explanation?.screen).toBe("zarn.ReturnsStatusInfoScreen");
  // The list doesn't say which order it was.
  expect(explanation?.passProps.openOrderDetails).toBeUndefined();
  // The status button lies over the row's button, and a press on it must not open the details as
  // well.
  expect(navigator.push).not.toHaveBeenCalled();

  const conversation = screen.getByRole("button", { name: "Messages with the seller" });
  fireEvent.click(screen.getByRole("button", { name: "Reason Too small" }));
  // A second finger.
  fireEvent.click(conversation);
  expect(navigator.push).toHaveBeenCalledOnce();
  // Moves the time that Date reports one second ahead, after which the navigator lets a push
  // through again. The real clock is restored right after the press.
  vi.setSystemTime(Date.now() + 1000);
  fireEvent.click(conversation);
  vi.useRealTimers();
  expect(opened(navigator.push)).toMatchObject([
    { screen: "zarn.ReturnDetailsScreen", passProps: { returnNumber: "R1", isTrackingAvailable: false } },
    { screen: "zarn.ReturnSellerMessagesScreen", passProps: { returnNumber: "R1" } },
  ]);
});

test("once a conversation was read, the cards stay while the counts are asked for again", async () => {
  const unread = { ...items[0], numberOfUnreadMessages: 7 };
  const { server, navigator } = await open({ items: [unread, items[1]], isTrackingAvailable: true });
  expect(screen.getAllByText("Follow the pick-up")).toHaveLength(2);
  const mail = screen.getByRole("button", { name: "Messages with the seller" });
  expect(within(mail).getByText("7")).toBeDefined();

  fireEvent.click(mail);
  // This reply stays open until the test answers it, so the state in between can be looked at.
  const next = later();
  server.replies["return_item/list"] = next.reply;
  act(() => opened(navigator.push)[0]?.passProps.resetMessagesCount?.());
  // The old count still stands while the request is under way; a full loader would have removed
  // the card.
  expect(screen.getByText("7")).toBeDefined();
  await act(async () => next.answer({ items }));
  await waitFor(() => expect(screen.queryByText("7")).toBeNull());
});
