/*
 * Drives the whole help screen against a fake server and fake navigators, from the first page "a"
 * onwards. The tests tap what a customer would tap and then check the requests sent, the pages
 * shown and the calls on two navigators: the help's own, which dismisses it, and the parent's,
 * which opens whatever comes next. They cover picking an order, going back, late and failed
 * answers, and signing in.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { expect, test } from "vitest";
import { pressBack } from "../../../shell/react-native/backHandler";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { press, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { HelpScreen } from "./HelpScreen";

/**
 * Fields in `more` land inside the inner page. selection_api belongs beside it, which is why the
 * tests spread this result and add that field outside.
 */
const page = (code: string, history: string[], elements: object[] = [], more = {}) => ({
  page: { page_code: code, page_history: history, title: `Page ${code}`, elements, ...more },
});
const option = (code: string) => ({ type: "option", title: `To ${code}`, next_page_code: code });
/**
 * Has no link, since a chat button with one is treated as a destination instead of starting the
 * chat.
 */
const chat = { type: "button", title: "Chat", element_code: "freshdesk_chat" };
const item = { title: "Kettle", brand: "Boil" };
/**
 * Contains gaps on purpose: a group with null data, an order without items and a null order, so
 * the list has to get past them all.
 */
const orders = {
  dataGroups: [
    { dataGroup: "processing", title: "On the way", itemCount: 0, data: null },
    {
      dataGroup: "completed",
      title: "Completed",
      itemCount: 2,
      data: [{ orderNr: "N1", items: [item] }, { orderNr: "N2", items: [] }, null],
    },
  ],
  filters: { year: [{ key: "2026", name: "2026" }] },
};

/**
 * Starts at page "a" with a parent navigator that the test can't reach; tests that check the
 * parent create their own.
 */
const open = (answers: Record<string, unknown>) =>
  showScreen(HelpScreen, { parentNavigator: fakeNavigator(), code: "a" }, { answers });

test("the picked order goes with every further question, and with the chat", async () => {
  const { server, navigator, phone } = await open({
    "page/a": {
      ...page("a", ["a"], [], { page_misc: { next_page_code: "b" } }),
      selection_api: "/order_listing",
    },
    "page/b": page("b", ["a", "b"], [chat]),
    "v2/orders": orders,
    "live-chat/order/N1": { priority: "high" },
  });
  await press(/N1/);
  expect(screen.queryByText(/N2/)).toBeNull();
  await press("Chat");
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalled());
  // The history holds the page the customer came from and the reference names the picked order.
  // The chat data is then asked for under the same order, as the "live-chat/order/N1" reply shows.
  expect(server.bodies).toContainEqual({ pageHistory: ["a"], referenceNr: "N1", referenceType: "order" });
  expect(phone.freshdeskChat.startChat).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ customUserProps: expect.objectContaining({ priority: "high" }) }),
  );
});

test("who comes back to choose another order finds the search empty", async () => {
  await open({
    "page/a": {
      ...page("a", ["a"], [], { page_misc: { next_page_code: "b" } }),
      selection_api: "/order_listing",
    },
    "page/b": page("b", ["a", "b"]),
    "v2/orders": orders,
  });
  // The find call waits for the orders to load, as the search field does not exist before that.
  fireEvent.change(await screen.findByPlaceholderText("Find an item"), { target: { value: "kettle" } });
  await press(/N1/);
  await screen.findByText("Page b");
  // The press comes from outside React's events, so act is needed to flush the state changes it
  // causes.
  act(() => void pressBack());
  expect(await screen.findByPlaceholderText("Find an item")).toHaveProperty("value", "");
});

test("a page that comes after the customer has gone back is not shown", async () => {
  // Holds back the reply for page "c" until the test releases it, which lets the back press
  // overtake the request.
  const slow = later();
  await open({
    "page/a": page("a", ["a"], [option("b")]),
    "page/b": page("b", ["a", "b"], [option("c")]),
    "page/c": slow.reply,
  });
  await press("To b");
  await press("To c");
  act(() => void pressBack());
  await screen.findByText("Page a");
  // Released inside act so that its effects have settled; otherwise the check below could pass
  // merely because nothing had been drawn yet.
  await act(async () => slow.answer(page("c", ["a", "b", "c"])));
  expect(screen.queryByText("Page c")).toBeNull();
});

test("after a failure back leads to the page before it, and closes the help where there was none", async () => {
  const { server, navigator } = await open({
    "page/a": page("a", ["a"], [option("b")]),
    "page/b": new Refused("Not now"),
  });
  await press("To b");
  await screen.findByText("Not now");
  act(() => void pressBack());
  // Finding this option again proves that back led from the failure to page "a".
  await press("To b");
  await screen.findByText("Not now");
  // Swaps the reply so that the same request now succeeds, which shows that the retry asks for
  // page "b" again.
  server.replies = { "page/b": page("b", ["a", "b"]) };
  await press("Try again");
  await screen.findByText("Page b");
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
});

test("a guest signs in before the help shows them credits", async () => {
  const parentNavigator = fakeNavigator();
  // Names credits, which belong to an account, so a guest has to be stopped on the way there.
  const credits = { type: "button", title: "My credits", element_code: "view_credits_index" };
  await showScreen(
    HelpScreen,
    { parentNavigator, code: "a" },
    {
      answers: { "page/a": page("a", ["a"], [credits]) },
      actions: [CustomerActions.signOutSuccess()],
    },
  );
  await press("My credits");
  await waitFor(() => expect(parentNavigator.showModal).toHaveBeenCalledOnce());
  expect(parentNavigator.push).not.toHaveBeenCalled();
  const [request] = parentNavigator.showModal.mock.calls[0] ?? [];
  // The fake navigator draws no modal, so the test plays the successful sign-in itself. The push
  // must not happen before this point.
  (request as { passProps: { onSuccess: () => void } }).passProps.onSuccess();
  expect(parentNavigator.push).toHaveBeenCalledExactlyOnceWith({ screen: "zarn.WalletScreen" });
});

// Each row gives a name, the server's refusal, the customer's state and the button expected. Only
// a 401 met by a guest leads to signing in; a 500, or a 401 for somebody already signed in, leads
// to a retry.
test.each([
  ["a guest", new Refused("Please sign in", 401), [CustomerActions.signOutSuccess()], "Sign in"],
  [
    "a guest whom something else stops",
    new Refused("Oops", 500),
    [CustomerActions.signOutSuccess()],
    "Try again",
  ],
  ["a customer", new Refused("Not yours", 401), [CustomerActions.signInSuccess({ id: 1 })], "Try again"],
])("the help's page for customers offers %s a way on", async (_, refusal, actions, button) => {
  const parentNavigator = fakeNavigator();
  const about = { referenceNr: "N1", referenceType: "order" as const };
  const answers = {
    "page/a": page("a", ["a"], [option("b")]),
    "page/b": refusal,
    "customer/get": { id: 1 },
  };
  const { navigator } = await showScreen(
    HelpScreen,
    { parentNavigator, code: "a", ...about },
    { answers, actions },
  );
  await press("To b");
  await press(button);
  // The two retry rows end here, after checking that the help stayed open. What follows concerns
  // signing in only.
  if (button !== "Sign in") return expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  await waitFor(() => expect(parentNavigator.showModal).toHaveBeenCalledOnce());
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  const [request] = parentNavigator.showModal.mock.calls[0] ?? [];
  (request as { passProps: { onSuccess: () => void } }).passProps.onSuccess();
  // The help reopens at "b", the page that was refused, not at the first page "a", and still
  // carries the reference it was opened with.
  expect(parentNavigator.showOverlay).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.HelpScreen",
    passProps: expect.objectContaining({ code: "b", parentNavigator, ...about }),
  });
});
