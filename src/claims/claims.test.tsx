/*
 * Drives the claim screens through their rendered controls, against a fake server and a fake
 * navigator. The tests cover the year filter of the list, the form's conditions, sending without
 * duplicates, a lost answer, leaving early and the way out at the end. Where a step leads is read
 * from the calls recorded on the navigator, which all tests share. Those records therefore have to
 * be cleared before each test.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { pressBack } from "../../shell/react-native/backHandler";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { ApiClient } from "../api/ApiClient";
import { rootReducer } from "../app/configureStore";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import { appStore } from "../store/appStore";
import { ClaimsScreen } from "./ClaimsScreen/ClaimsScreen";
import { ClaimsSelectAddressScreen } from "./ClaimsSelectAddressScreen/ClaimsSelectAddressScreen";
import { ClaimsSubmitScreen } from "./ClaimsSubmitScreen/ClaimsSubmitScreen";
import { ClaimsSuccessScreen } from "./ClaimsSuccessScreen/ClaimsSuccessScreen";

const navigator = fakeNavigator();
/**
 * Silenced for all tests; the recorded calls show whether the customer was told of a problem.
 */
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
type Opened = { screen: string; passProps: Record<string, unknown> };
/**
 * Takes the latest call, so a test that opens several screens or overlays has to look right after
 * each step.
 */
const opened = (open: (typeof navigator)["push"]) => open.mock.calls.at(-1)?.[0] as Opened;

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  // Without this, a push from an earlier test would break the checks that nothing was pushed.
  vi.clearAllMocks();
});

test("the first request names no year, and every later one the year that is shown", async () => {
  // Both claims of the first answer carry the same two names and differ in the gift message. Each
  // name is expected just once over the two, so a claim must not show both.
  const claim = (name: string) => ({
    claimNr: name,
    shippingAddress: { name: "Layla", recipientName: "Omar" },
    items: [{ itemId: "1", title: `Item of ${name}` }],
  });
  // The null stands for a gap in the server's list, which the screen has to survive.
  const year = [{ key: "y26", name: "2026" }, null, { key: "y25", name: "2025" }];
  const answers = [
    { claims: [claim("C1"), { ...claim("C2"), giftMessage: "For you" }], filters: { year }, totalPages: 1 },
    { claims: [claim("C3")], filters: { year }, totalPages: 1 },
  ];
  // Hands the answers out in order, one for each request, so a superfluous request would use up
  // the answer meant for 2025.
  fakeServer({ "claim-requests": () => answers.shift() });
  const get = vi.spyOn(ApiClient, "get");
  const store = legacy_createStore(rootReducer);
  // The same store goes to the Provider and to appStore, so components and code outside React see
  // one state.
  appStore.set(store);
  render(
    <Provider store={store}>
      <ClaimsScreen componentId="claims" navigator={navigator} />
    </Provider>,
  );
  await screen.findByText("Item of C2");
  expect(screen.getAllByText("Layla")).toHaveLength(1);
  expect(screen.getAllByText("Omar")).toHaveLength(1);

  // Finds the button by the year it shows. Both calls look for 2026, because the first one chooses
  // the year that is already shown. The overlay isn't rendered; its callback is called directly.
  const choose = async (name: string, index: number) => {
    fireEvent.click(screen.getByRole("button", { name: /2026/ }));
    const { onSelectValue } = opened(navigator.showOverlay).passProps as {
      onSelectValue: (name: string, index: number) => void;
    };
    await act(async () => onSelectValue(name, index));
  };
  // Choosing the shown year again sends nothing: only two requests are counted below, the first
  // without a year and the second with the key "y25", not the name "2025".
  await choose("2026", 0);
  await choose("2025", 1);
  await screen.findByText("Item of C3");
  expect(get.mock.calls.map(([, options]) => options?.params)).toEqual([
    { year: undefined, page: 1 },
    { year: "y25", page: 1 },
  ]);
});

test("a claim goes on with its kind, its reason and a note that is long enough, as typed", () => {
  const item = { itemId: "1", claimTypesAvailable: [{ claimTypeId: 7, claimType: "Repair" }] };
  const reasons = [{ code: "dead", name: "Dead" }];
  const misc = { comment_char_limit: { min: 5, max: 20 } };
  const props = { item, reasons, misc, addresses: [], onClaimSubmit: vi.fn() };
  render(<ClaimsSubmitScreen componentId="form" navigator={navigator} {...props} />);
  const submit = () => fireEvent.click(screen.getByRole("button", { name: "Send the claim" }));
  const type = (value: string) => fireEvent.change(screen.getByRole("textbox"), { target: { value } });

  fireEvent.click(screen.getByRole("radio", { name: /Repair/ }));
  fireEvent.click(screen.getByRole("button", { name: "What is wrong with it?" }));
  const { onSelect } = opened(navigator.showOverlay).passProps as { onSelect: (reason: object) => void };
  // The overlay exists only as a recorded call, so the choice is made through its callback, inside
  // act because it changes state.
  act(() => onSelect(reasons[0] ?? {}));
  // Four characters against a minimum of 5: kind and reason are chosen, so only the note can be
  // what holds the form back.
  type("four");
  submit();
  expect(navigator.push).not.toHaveBeenCalled();
  // The trailing space makes it five, and the entry below still has it, which shows that the note
  // isn't trimmed.
  type("five ");
  submit();
  expect(opened(navigator.push).passProps.items).toEqual([
    { claimTypeId: 7, itemId: "1", reasonCode: "dead", note: "five " },
  ]);
});

test("a claim is sent once, and again only after a refusal", async () => {
  // Holds the answer back until the test gives it, which leaves time for a second press.
  const reply = later();
  const server = fakeServer({ "customer/claim": reply.reply });
  const props = { addresses: [{ id: 1 }, { id: 2 }], items: [], onClaimSubmit: vi.fn() };
  render(<ClaimsSelectAddressScreen componentId="address" navigator={navigator} {...props} />);
  const submit = () => fireEvent.click(screen.getByRole("button", { name: "Send the claim" }));
  fireEvent.click(screen.getAllByRole("radio")[1] as HTMLElement);
  submit();
  // Pressed while the first request is still open. It must add no request: of the two bodies at
  // the end, one is from the first press and one from the press after the refusal.
  submit();
  await act(async () => reply.answer(new Refused("No warranty")));
  expect(navigator.push).not.toHaveBeenCalled();
  // Replaces the held reply, so the next attempt succeeds at once.
  server.replies["customer/claim"] = {};
  submit();
  await waitFor(() => expect(opened(navigator.push).screen).toBe("zarn.ClaimsSuccessScreen"));
  expect(server.bodies).toEqual([
    { idAddress: 2, items: [] },
    { idAddress: 2, items: [] },
  ]);
});

test("a claim whose answer is lost is looked for by the customer's words", async () => {
  const entry = { claimTypeId: 1, itemId: "7", reasonCode: "dead", note: "It hums" };
  // The listed claim is for the same item but has another note, so it must not be taken for the
  // one just sent.
  const claims = [{ claimNr: "C1", items: [{ itemId: "7", note: "Older" }] }];
  const server = fakeServer({ "customer/claim": silence, "claim-requests": { claims } });
  const props = { addresses: [{ id: 1 }], items: [entry], onClaimSubmit: vi.fn() };
  render(<ClaimsSelectAddressScreen componentId="address" navigator={navigator} {...props} />);
  const submit = () => fireEvent.click(screen.getByRole("button", { name: "Send the claim" }));
  submit();
  // The lost answer ends in an alert and not on the success screen, since no listed claim matches.
  await waitFor(() => expect(alert).toHaveBeenCalledOnce());
  expect(navigator.push).not.toHaveBeenCalled();

  // Now a claim with the same item and note heads the list, as if the first request had arrived
  // after all.
  server.replies["claim-requests"] = { claims: [{ claimNr: "C2", items: [entry] }, ...claims] };
  submit();
  await waitFor(() => expect(opened(navigator.push).screen).toBe("zarn.ClaimsSuccessScreen"));
  // The second press reached the success screen without posting again. The match is on the end of
  // the address, so requests for the list aren't counted.
  expect(server.asked.filter((one) => one.endsWith("customer/claim"))).toHaveLength(1);
});

test("who leaves before a claim is filed finds it in the list", async () => {
  const reply = later();
  fakeServer({ "customer/claim": reply.reply });
  const props = { addresses: [{ id: 1 }], items: [], onClaimSubmit: vi.fn() };
  const { unmount } = render(<ClaimsSelectAddressScreen componentId="a" navigator={navigator} {...props} />);
  fireEvent.click(screen.getByRole("button", { name: "Send the claim" }));
  // The screen goes before the answer comes. The opener must still hear of the claim so that its
  // list can show it, but nothing may be pushed over what the customer sees now.
  unmount();
  reply.answer({});
  await waitFor(() => expect(props.onClaimSubmit).toHaveBeenCalledOnce());
  expect(navigator.push).not.toHaveBeenCalled();
});

test("nothing leads back from the end to the form", () => {
  const onClaimSubmit = vi.fn();
  render(<ClaimsSuccessScreen componentId="end" navigator={navigator} onClaimSubmit={onClaimSubmit} />);
  // True means the press was handled here, and no pop follows, so the finished form can't be
  // reached again.
  expect(pressBack()).toBe(true);
  expect(navigator.pop).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole("button", { name: "Back to your claims" }));
  expect(onClaimSubmit).toHaveBeenCalledOnce();
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});
