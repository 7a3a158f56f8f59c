/*
 * Drives whole help pages through a fake server, navigator and platform, and checks what the
 * customer sees, what is sent and what is tracked. A test opens a page with the modules it needs,
 * presses buttons by their names and reads the recorded calls. Replies made with later stay open
 * until the test answers them, which lets it look at the page while a request is under way.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Alert, Linking } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { pressBack } from "../../../../shell/react-native/backHandler";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, type Reply } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { texts } from "../../../../src/app/texts";
import { I18n } from "../../../../src/i18n/I18n";
import { FoodZendeskChat } from "../../FoodZendeskChat";
import type { FoodHelpModuleData } from "../FoodHelpPageData";
import { FoodOrderHelp, type FoodOrderHelpProps } from "./FoodOrderHelp";

/**
 * Made anew for each test, so barOptions can't read the calls of an earlier one.
 */
let phone: ReturnType<typeof fakePlatform>;
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);

beforeEach(() => {
  track.mockClear();
  alert.mockClear();
  phone = fakePlatform();
  providePlatform(phone);
  I18n.configure(...texts);
});

/**
 * The async act lets the promises that the press starts settle before the test goes on.
 */
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole("button", { name })));
const isOff = (name: string) => screen.getByRole("button", { name }).getAttribute("aria-disabled") === "true";
/**
 * The second argument of the last mergeOptions call; the first is the id of the screen.
 */
const barOptions = () => phone.navigation.mergeOptions.mock.lastCall?.[1];

/**
 * Comes back only after the first load has been answered, so the modules can be looked for at
 * once.
 */
async function open(modules: FoodHelpModuleData[], props: Partial<FoodOrderHelpProps> = {}) {
  const server = fakeServer({
    [`screen/F1${props.screenCode ? `/${props.screenCode}` : ""}`]: { data: { title: "Help", modules } },
  });
  const navigator = fakeNavigator();
  const view = render(<FoodOrderHelp componentId="help" navigator={navigator} orderNumber="F1" {...props} />);
  await act(async () => undefined);
  return { ...view, server, navigator };
}

/**
 * Two modules are sticky, and only the first of them, the second text input, gets the place
 * beneath the page. "What?" is the only required answer, so it alone decides whether "Complain"
 * can be pressed.
 */
const form: FoodHelpModuleData[] = [
  { type: "text_input", externalRef: "words", title: "What?", isRequired: true },
  { type: "image_uploader", externalRef: "photo" },
  { type: "text_input", externalRef: "sticky", displayDetails: { isSticky: true }, title: "Second" },
  { type: "form_button", text: "Send", link: "help_page/complaint", displayDetails: { isSticky: true } },
  { type: "form_button", text: "Complain", link: "help_page/complaint" },
];
/**
 * The answer to a complaint lies one level deeper than a loaded page. Called without modules it
 * gives an empty list.
 */
const thanks = (...modules: object[]) => ({ data: { data: { modules } } });
const response = { type: "response", title: "Thank you" };

test("a complaint is sent once, and its answer leads home and nowhere else", async () => {
  const slow = later();
  const { server, navigator } = await open(form, { screenCode: "missing" });
  // "Send" is the second sticky module, so it is left out of the list and of the footer alike.
  expect(screen.queryByRole("button", { name: "Send" })).toBeNull();
  expect(isOff("Complain")).toBe(true);
  fireEvent.change(screen.getByRole("textbox", { name: "What?" }), { target: { value: "The tea" } });

  // A refused complaint raises an alert and leaves the form with its answers, so the same button
  // can be pressed again below.
  server.replies["help_page/complaint"] = new Refused("Down", 500);
  await press("Complain");
  expect(alert).toHaveBeenCalledOnce();

  server.replies["help_page/complaint"] = slow.reply;
  // Counted after the page load and the refused try, so that only the requests of the next two
  // clicks make a difference.
  const sent = server.asked.length;
  const button = screen.getByRole("button", { name: "Complain" });
  // Both clicks fall into one act, before the button renders as loading. Only the busy ref of the
  // button can stop the second one.
  await act(async () => {
    fireEvent.click(button);
    fireEvent.click(button);
  });
  expect(server.asked.length).toBe(sent + 1);
  // The unanswered photo goes along as an empty url, while the sticky text input isn't part of the
  // complaint at all.
  const data = [
    { externalRef: "words", text: "The tea" },
    { externalRef: "photo", url: "" },
  ];
  expect(server.bodies.at(-1)).toEqual({ screenCode: "missing", data });
  await act(async () => slow.answer(thanks(response)));
  expect(track).toHaveBeenLastCalledWith("help_form_submitted", { screenCode: "missing", data });
  // The answer holds a response module, so the bar and the swipe back are gone and "Back to home"
  // is what leads on.
  expect(barOptions()).toMatchObject({ topBar: { visible: false }, popGesture: false });
  await press("Back to home");
  expect(track).toHaveBeenLastCalledWith("help_cta_clicked", { screenCode: "missing", target: "orders" });
  expect(navigator.popToRoot).toHaveBeenCalledOnce();
});

// No data, an empty list and a lone paragraph all lack a response module. Each still replaces the
// form, but the swipe back has to stay or the customer would be stuck.
test.each([[{ data: null }], [thanks()], [thanks({ type: "html_paragraph", text: "Thanks" })]])(
  "an answer without a way home, %j, keeps the way back",
  async (answer) => {
    // Nothing here is required, so the button can be pressed at once.
    const { server } = await open([{ type: "form_button", text: "Complain", link: "complaint" }]);
    server.replies.complaint = answer;
    await press("Complain");
    expect(server.bodies.at(-1)).toEqual({ data: [] });
    expect(screen.queryByRole("button", { name: "Complain" })).toBeNull();
    expect(barOptions()).toMatchObject({ popGesture: true });
  },
);

// Each row gives the reply to the upload, the url that the complaint then carries and the number
// of alerts. A reply without an address counts as a failure, just like a refusal.
test.each<[string, Reply, string, number]>([
  ["has arrived", { data: "https://a/tea.jpg" }, "https://a/tea.jpg", 0],
  ["failed", new Refused("Down", 500), "", 1],
  ["went nowhere", { data: null }, "", 1],
])("a complaint waits for its photo, which %s", async (_, answer, url, alerts) => {
  const slow = later();
  const { server, navigator } = await open(form);
  server.replies["upload-image"] = slow.reply;
  fireEvent.change(screen.getByRole("textbox", { name: "What?" }), { target: { value: "The tea" } });
  await press("Add a photo");
  // The picker opens as an overlay, so the test takes the callback from its props and plays the
  // part of the customer who chose a photo.
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as never as [
    { passProps: { onSuccess: (photos: object[]) => void } },
  ];
  await act(async () =>
    passProps.onSuccess([{ uri: "file://tea.jpg", type: "image/jpeg", fileName: "tea.jpg" }]),
  );
  // The text is there and the photo isn't required, so it is the running upload alone that holds
  // the button back.
  expect(isOff("Complain")).toBe(true);
  await act(async () => slow.answer(answer));
  expect(alert).toHaveBeenCalledTimes(alerts);
  await press("Complain");
  // Even a failed upload lets go of the form, which is then sent with an empty url.
  expect(server.bodies.at(-1)).toMatchObject({ data: [{ text: "The tea" }, { url }] });
});

// Each row gives a button, the check of what it did and the target that is tracked. The first one
// has an action as well as a screenCode, and the action wins: its target is "chat", not "late".
// Its first tag, "help", comes from the title of the page.
test.each<[object, (opened: { navigator: ReturnType<typeof fakeNavigator> }) => void, string]>([
  [
    { action: "chat", screenCode: "late" },
    () => expect(startChat).toHaveBeenCalledWith("F1", undefined, ["help", "is_vip", "decision_tree_chat"]),
    "chat",
  ],
  [
    { action: "track_order" },
    ({ navigator }) =>
      expect(navigator.push).toHaveBeenCalledWith(
        expect.objectContaining({ passProps: { orderNr: "F1", backMode: "POP", allowPopGesture: true } }),
      ),
    "track_order",
  ],
  [{ action: "tel:+9714" }, () => expect(openURL).toHaveBeenCalledWith("tel:+9714"), "tel:+9714"],
  [
    { screenCode: "late" },
    ({ navigator }) =>
      expect(navigator.push).toHaveBeenCalledWith({
        screen: "zarn.FoodOrderHelp",
        passProps: { screenCode: "late", orderNumber: "F1", isVip: true, isAlpha: undefined },
      }),
    "late",
  ],
])("a button with %o acts, after its question", async (button, check, target) => {
  const alertText = { title: "Sure?", confirmText: "Yes", cancelText: "No" };
  const opened = await open(
    [{ type: "buttons", primaryButton: { text: "Go", ...button, alert: alertText } }],
    { isVip: true },
  );
  await press("Go");
  // Until the question is answered nothing may happen, and so nothing is tracked.
  expect(track).not.toHaveBeenCalled();
  // The confirming button is the second one of the alert.
  const [, yes] = alert.mock.lastCall?.[2] ?? [];
  yes?.onPress?.();
  check(opened);
  expect(track).toHaveBeenLastCalledWith("help_cta_clicked", { screenCode: undefined, target });
});

// An alert object without any text must not put a blank question in the way.
test("a button whose question is empty acts at once", async () => {
  await open([{ type: "buttons", primaryButton: { text: "Go", action: "tel:+9714", alert: {} } }]);
  await press("Go");
  expect(alert).not.toHaveBeenCalled();
  expect(openURL).toHaveBeenCalledWith("tel:+9714");
});
/**
 * The rows above name these two spies only inside functions, which run after the whole module has
 * been evaluated.
 */
const startChat = vi.spyOn(FoodZendeskChat, "startChat").mockImplementation(() => undefined);
/**
 * The link fails to open, yet the press has to be tracked all the same.
 */
const openURL = vi.spyOn(Linking, "openURL").mockRejectedValue(new Error("No phone"));

test("a phone's back button leaves the help from the page that is seen", async () => {
  const { navigator, unmount } = await open([]);
  expect(pressBack()).toBe(true);
  expect(navigator.popToRoot).toHaveBeenCalledOnce();
  // A covered page stays mounted and keeps listening, so it has to answer false and leave the
  // press to others.
  navigator.disappear();
  expect(pressBack()).toBe(false);
  unmount();
});

// A refusal shows its own message. A page without data has none, so the general one appears.
test.each([
  ["didn't load", new Refused("Down", 500), "Down"],
  ["came empty", { data: null }, "Something went wrong. Please try again."],
])("a page that %s can be asked for again, and leads on to others", async (_, failure, reason) => {
  // The null among the modules has to be dropped, or reading its type would throw.
  const answer = {
    data: { modules: [null, { type: "navigation_link", title: "Late", screenCode: "late" }] },
  };
  const server = fakeServer({ "help_page/screen/F1": failure });
  const navigator = fakeNavigator();
  render(<FoodOrderHelp componentId="help" navigator={navigator} orderNumber="F1" />);
  await act(async () => undefined);
  expect(screen.getByText(reason)).toBeDefined();
  server.replies["help_page/screen/F1"] = answer;
  await press("Try again");
  await press("Late");
  // The first page has no code and is tracked as an empty string.
  expect(track).toHaveBeenLastCalledWith("help_navigation_link_clicked", { screenCode: "", target: "late" });
});
