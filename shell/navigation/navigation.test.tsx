/*
 * Drives a BrowserNavigation through its own calls and checks what the rendered NavigationView
 * puts into the document. Before each test a new host gets its listeners and screens, and the view
 * is rendered while there is no root yet; the test then sets a root and goes on from there. The
 * listeners write "+Name" and "-Name" into a shared log, so one comparison covers both which
 * screens came and went and in which order. Ids mostly equal names, which lets a test address a
 * screen by the name it was registered under.
 */
import { act, fireEvent, screen as page, render, waitFor } from "@testing-library/react";
import { Component, useEffect, useState } from "react";
import { Text } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import type { ComponentLayout, HostedScreen, Layout, ScreenOptions } from "../../platform";
import { BrowserNavigation } from "./host";
import { NavigationView } from "./NavigationView";

let host: BrowserNavigation;
let log: string[];

/**
 * The text tells whether properties arrived: without a label the screen names itself, with one it
 * shows the label instead.
 */
const screen = (name: string, options?: ScreenOptions): HostedScreen =>
  class extends Component<{ componentId: string; label?: string }> {
    static options = () => options ?? {};
    override render() {
      return <Text>{this.props.label ?? `This is ${name}`}</Text>;
    }
  };

/**
 * The id goes to the screen, not to the stack, which is left without one. The options belong to
 * the stack, so a tab's text is set here and not on the screen.
 */
const stack = (name: string, options?: ScreenOptions, id = name): Layout => ({
  stack: { children: [{ component: { name, id } }], options },
});
/**
 * `rest` is spread last, so a test can pass `id: undefined` to take the id away again and have one
 * generated.
 */
const component = (name: string, rest?: Partial<ComponentLayout>): Layout => ({
  component: { name, id: name, ...rest },
});

const element = (name: string) => document.querySelector(`[data-screen="${name}"]`);
/**
 * Queries by role pass over what is hidden from assistive technology, so finding a tab also proves
 * that its set is in front. A string has to match the whole name, badge included.
 */
const tab = (name: string | RegExp) => page.getByRole("tab", { name });
const press = (target: HTMLElement) => act(async () => target.click());

beforeEach(() => {
  host = new BrowserNavigation();
  log = [];
  host.onScreenAppeared(({ componentName }) => log.push(`+${componentName}`));
  host.onScreenDisappeared(({ componentName }) => log.push(`-${componentName}`));
  // What is registered is a loader that answers with a promise, so even these screens arrive
  // asynchronously and opening them has to be awaited.
  for (const name of ["Home", "Cart", "Play", "Food", "FoodCart", "Product", "Reviews", "SignIn", "Toast"]) {
    host.registerComponent(name, async () => screen(name));
  }
  render(<NavigationView host={host} />);
});

/**
 * Two tab sets inside an outer one whose own bar is hidden. The ids "outer", "main" and "food" are
 * what the tests use to address a set or recognize it in an event; Home is in front at first.
 */
async function marketplaces() {
  await act(() =>
    host.setRoot({
      root: {
        bottomTabs: {
          id: "outer",
          options: { bottomTabs: { isCustomHiddenBottomTabs: true, currentTabIndex: 0 } },
          children: [
            {
              bottomTabs: {
                id: "main",
                children: [
                  stack("Home", { bottomTab: { text: "Home" } }),
                  stack("Cart", { bottomTab: { text: "Cart" } }),
                  stack("Play", { bottomTab: { text: "Play", selectTabOnPress: false } }),
                ],
              },
            },
            {
              bottomTabs: {
                id: "food",
                children: [
                  stack("Food", { bottomTab: { text: "Food" } }),
                  stack("FoodCart", { bottomTab: { text: "Basket" } }),
                ],
              },
            },
          ],
        },
      },
    }),
  );
  // The text of a hidden screen is found too, unlike its role. Waiting for the last screen of the
  // covered set keeps the tests from starting while covered tabs are still being mounted.
  await waitFor(() => expect(page.getByText("This is FoodCart")).toBeTruthy());
}

test("every tab's first screen is mounted, and only the one in front can be reached", async () => {
  await marketplaces();
  for (const name of ["Cart", "Play", "Food", "FoodCart"]) {
    expect(element(name)?.getAttribute("aria-hidden"), name).toBe("true");
    expect(element(name)?.hasAttribute("inert"), name).toBe(true);
  }
  expect(element("Home")?.getAttribute("aria-hidden")).toBeNull();
  expect(page.getAllByRole("tab").map((one) => one.textContent)).toEqual(["Home", "Cart", "Play"]);
  // Being mounted behind another tab doesn't count as appearing: five screens are in the document,
  // and one has been announced.
  expect(log).toEqual(["+Home"]);
});

test("tab events name their set, come before the change, and tell a press without selection apart", async () => {
  await marketplaces();
  const selected = vi.fn();
  const pressed = vi.fn();
  host.onTabSelected((event) => {
    log.push("selected");
    selected(event);
  });
  host.onTabPressed(pressed);
  log.length = 0;

  await press(tab("Cart"));
  expect(log).toEqual(["selected", "-Home", "+Cart"]);
  // The event names the inner set that holds the pressed tab, not the outer one, and lists the
  // first screen of each of its stacks in tab order.
  const where = { bottomTabsId: "main", rootComponentIds: ["Home", "Cart", "Play"] };
  expect(selected).toHaveBeenLastCalledWith({ selectedTabIndex: 1, unselectedTabIndex: 0, ...where });

  // A press on the tab that is already selected is still reported, with the same index on both
  // sides.
  await press(tab("Cart"));
  expect(selected).toHaveBeenLastCalledWith({ selectedTabIndex: 1, unselectedTabIndex: 1, ...where });

  await press(tab("Play"));
  expect(pressed).toHaveBeenCalledWith({ tabIndex: 2, ...where });
  expect(selected).toHaveBeenCalledTimes(2);
  expect(tab("Cart").getAttribute("aria-selected")).toBe("true");
  // The first three entries belong to the move from Home to Cart. The one left is the second press
  // on Cart; neither it nor the press on Play made a screen come or go.
  expect(log.slice(3)).toEqual(["selected"]);
});

test("a press on the iPhone's selected tab closes what covers its first screen", async () => {
  await marketplaces();
  await act(() => host.push("Home", component("Product")));
  await act(() => host.push("Product", component("Reviews")));
  log.length = 0;
  await press(tab("Home"));
  // Both screens go in one step: Product lies between Reviews and Home, but is never announced as
  // appearing.
  expect(log).toEqual(["-Reviews", "+Home"]);
});

test("properties reach a screen whose tab hasn't been seen yet", async () => {
  await marketplaces();
  // Cart is mounted but covered at this point, so the new label has to be kept for it or handed to
  // it without waiting for the tab to be opened.
  await act(async () => host.updateProps("Cart", { label: "Two things" }));
  await press(tab("Cart"));
  expect(element("Cart")?.textContent).toBe("Two things");
});

test("options merged into a screen reach the tab and the tab set that hold it", async () => {
  await marketplaces();
  await act(async () => host.mergeOptions("Cart", { bottomTab: { badge: "12" } }));
  expect(tab("Cart, 12")).toBeTruthy();
  await act(() => host.push("Home", component("Product")));
  // Product lies in the stack of the Home tab, two levels below "outer". The wish for tab 1 goes
  // to the nearest set around it, "main", and so selects Cart and not the food set.
  await act(async () => host.mergeOptions("Product", { bottomTabs: { currentTabIndex: 1 } }));
  expect(tab("Cart, 12").getAttribute("aria-selected")).toBe("true");
  await act(async () => host.mergeOptions("Cart", { bottomTab: { badge: "" } }));
  expect(tab("Cart")).toBeTruthy();

  log.length = 0;
  await act(async () => host.mergeOptions("outer", { bottomTabs: { currentTabIndex: 1 } }));
  expect(log).toEqual(["-Cart", "+Food"]);
  expect(tab("Food").getAttribute("aria-selected")).toBe("true");
  await act(async () => host.mergeOptions("outer", { bottomTabs: { currentTabIndex: 0 } }));
  // The log wasn't emptied in between, so it holds both moves. The way back leads to Cart and not
  // to Home, because the inner set keeps its own selection while it is covered.
  expect(log).toEqual(["-Cart", "+Food", "-Food", "+Cart"]);
});

test("each way to open and close tells the screens in order, while they can hear it", async () => {
  await act(() => host.setRoot({ root: stack("Home") }));
  const dismissed = vi.fn();
  host.onModalDismissed(dismissed);
  const heard = vi.fn();
  // This screen listens for itself, from its first effect until it is unmounted. It hears
  // "appeared" only if that is sent after its effects have run, and "disappeared" only if that is
  // sent before it is taken away.
  host.registerComponent("Listener", async () => () => {
    useEffect(() => {
      const subscriptions = [
        host.onScreenAppeared(({ componentId }) => componentId === "Listener" && heard("appeared")),
        host.onScreenDisappeared(({ componentId }) => componentId === "Listener" && heard("disappeared")),
      ];
      return () => {
        for (const one of subscriptions) one.remove();
      };
    }, []);
    return null;
  });

  // The steps build on each other and can't be reordered: each starts from the screens that the
  // one before has left. The calls are wrapped in functions so that none starts before its turn.
  const steps: [string, () => Promise<unknown>, string[]][] = [
    ["push", () => host.push("Home", component("Product")), ["-Home", "+Product"]],
    ["push", () => host.push("Product", component("Reviews")), ["-Product", "+Reviews"]],
    ["pop", () => host.pop("Reviews"), ["-Reviews", "+Product"]],
    [
      "modal",
      () => host.showModal({ stack: { id: "m", children: [component("SignIn")] } }),
      ["-Product", "+SignIn"],
    ],
    ["push in the modal", () => host.push("SignIn", component("Reviews")), ["-SignIn", "+Reviews"]],
    ["overlay", () => host.showOverlay(component("Toast")), ["+Toast"]],
    ["dismiss the overlay", () => host.dismissOverlay("Toast"), ["-Toast"]],
    ["dismiss the modal", () => host.dismissModal("Reviews"), ["-Reviews", "+Product"]],
    ["pop to root", () => host.popToRoot("Product"), ["-Product", "+Home"]],
    ["replace the stack", () => host.setStackRoot("Home", component("Listener")), ["-Home", "+Listener"]],
    ["replace the root", () => host.setRoot({ root: stack("Cart") }), ["-Listener", "+Cart"]],
  ];
  expect(log).toEqual(["+Home"]);
  for (const [step, go, expected] of steps) {
    log.length = 0;
    await act(go);
    expect(log, step).toEqual(expected);
  }
  // The event carries the id of the modal's stack and the name of its first screen, although the
  // modal was dismissed through Reviews, which lay on top of SignIn by then.
  expect(dismissed.mock.calls).toEqual([[{ componentId: "m", componentName: "SignIn" }]]);
  expect(host.countModals()).toBe(0);
  expect(heard.mock.calls.flat()).toEqual(["appeared", "disappeared"]);
  expect(document.querySelectorAll("[data-screen]")).toHaveLength(1);
});

test("unknown names and screens that fail to load reach the caller, and change nothing", async () => {
  await act(() => host.setRoot({ root: stack("Home") }));
  let isOnline = false;
  host.registerComponent("Remote", async () => {
    if (!isOnline) throw new Error("offline");
    return screen("Remote");
  });
  await expect(host.push("Home", component("Nowhere"))).rejects.toThrow('"Nowhere"');
  await expect(host.showModal(component("Nowhere"))).rejects.toThrow('"Nowhere"');
  await expect(host.showOverlay(component("Nowhere"))).rejects.toThrow('"Nowhere"');
  await expect(host.setRoot({ root: stack("Nowhere") })).rejects.toThrow('"Nowhere"');
  await expect(host.push("Home", component("Remote"))).rejects.toThrow("offline");
  expect(log).toEqual(["+Home"]);
  // The same loader failed a moment ago. That the second push succeeds shows that a failed load
  // isn't remembered, so a user can try again once the connection is back.
  isOnline = true;
  await act(() => host.push("Home", component("Remote")));
  expect(page.getByText("This is Remote")).toBeTruthy();
});

test("what is dismissed or replaced while it loads never shows", async () => {
  await act(() => host.setRoot({ root: stack("Home") }));
  const slow = component("Slow");
  // The cases share one host and depend on their order: the fourth leaves Food as the root, which
  // the fifth pushes on, and the fifth leaves Play, whose stack the sixth replaces.
  const cases: [open: () => Promise<unknown>, close: () => Promise<unknown>][] = [
    [() => host.showOverlay(slow), () => host.dismissOverlay("Slow")],
    [() => host.showOverlay(slow), () => host.dismissAllOverlays()],
    [() => host.showModal(slow), () => host.dismissAllModals()],
    [() => host.setRoot({ root: slow }), () => host.setRoot({ root: stack("Food") })],
    [() => host.push("Food", slow), () => host.setRoot({ root: stack("Play") })],
    [() => host.setStackRoot("Play", slow), () => host.setRoot({ root: stack("Cart") })],
  ];
  for (const [open, close] of cases) {
    // Takes the promise's resolver out, so that the module arrives exactly when the test says:
    // after the closing call has finished. Each round registers a promise of its own, which is
    // still pending when `open` is called.
    let arrive = () => {};
    const module = new Promise<HostedScreen>((resolve) => {
      arrive = () => resolve(screen("Slow"));
    });
    host.registerComponent("Slow", () => module);
    const opened = open();
    await act(close);
    arrive();
    // The call that was overtaken has to settle without an error; its caller isn't told of a
    // failure.
    await act(() => opened);
    expect(element("Slow")).toBeNull();
  }
  expect(element("Cart")).toBeTruthy();
});

test.each([
  ["a second tap while a screen loads opens it once", "push", ["a", "a"], 1],
  ["a second tap while a sheet loads opens it once", "overlay", ["a", "a"], 1],
  ["two links that lead to the same screen both open", "push", ["a", "b"], 2],
])("%s", async (_, way, labels, count) => {
  await act(() => host.setRoot({ root: stack("Home") }));
  const open = (label: string) => {
    // Without ids of their own, the layouts differ by their properties alone. Two calls with label
    // "a" are taken for one tap repeated and give one screen; "a" and "b" are two different
    // products and give two.
    const layout = component("Product", { id: undefined, passProps: { label } });
    return way === "push" ? host.push("Home", layout) : host.showOverlay(layout);
  };
  await act(() => Promise.all(labels.map(open)));
  expect(document.querySelectorAll("[data-screen=Product]")).toHaveLength(count);
});

test("a sheet that was called off while it loaded can be opened again", async () => {
  await act(() => host.setRoot({ root: stack("Home") }));
  const open = () => host.showOverlay(component("Toast", { id: undefined }));
  // All three calls start before any module can arrive. The second opening equals the first, but
  // must not be taken for its repetition, since the first has been called off; one sheet is left
  // in the end.
  await act(async () => {
    void open();
    void host.dismissAllOverlays();
    await open();
  });
  expect(document.querySelectorAll("[data-screen=Toast]")).toHaveLength(1);
});

test("a top bar follows the screen's static options, those it is opened with, and later merges", async () => {
  await act(() => host.setRoot({ root: stack("Home") }));
  host.registerComponent("Logo", async () => ({ componentId }) => <Text>{`Logo in ${componentId}`}</Text>);
  const options: ScreenOptions = {
    topBar: {
      title: { component: { name: "Logo" } },
      leftButtons: [{ id: "back", text: "Back" }],
      rightButtons: [{ id: "search", text: "Search", enabled: false }],
    },
  };
  host.registerComponent("Titled", async () => screen("Titled", options));
  const pressed = vi.fn();
  host.onButtonPressed(pressed);

  await act(() => host.push("Home", component("Titled")));
  // A component in the title gets an id made of the screen's id and its own name, joined by a
  // slash.
  expect(page.getByText("Logo in Titled/Logo")).toBeTruthy();
  // The disabled button is pressed first. If it reported anything, its call would stand before the
  // one for "back" in the list below.
  await press(page.getByRole("button", { name: "Search" }));
  await press(page.getByRole("button", { name: "Back" }));
  expect(pressed.mock.calls).toEqual([[{ componentId: "Titled", buttonId: "back" }]]);

  await act(async () =>
    host.mergeOptions("Titled", { topBar: { title: { text: "Payment" }, rightButtons: [] } }),
  );
  expect(page.getByRole("heading").textContent).toBe("Payment");
  expect(page.queryByText(/^Logo/)).toBeNull();
  expect(page.queryByRole("button", { name: "Search" })).toBeNull();

  // The logo can navigate with the only id it knows, its own; the push goes to the stack of the
  // screen whose bar it is in.
  await act(() => host.push("Titled/Logo", component("Product")));
  expect(element("Titled")?.getAttribute("aria-hidden")).toBe("true");
});

test("a covered tab gets its own top bar before it is opened", async () => {
  // Only `setTimeout` is faked, so promises go on settling by themselves while the test moves the
  // clock.
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  let title = "Loading";
  host.registerComponent("Account", async () =>
    Object.assign(screen("Account"), {
      // The title is read anew on each call. The bar can change only if the options are asked for
      // again after `prepare` has run, which happens here while Home is still in front.
      options: () => ({ topBar: { title: { text: title } } }),
      prepare: async () => {
        title = "My account";
      },
    }),
  );
  const children = [stack("Home"), stack("Account", { bottomTab: { text: "Account" } })];
  await act(() => host.setRoot({ root: { bottomTabs: { children } } }));
  const heading = () => element("Account")?.querySelector("h1")?.textContent;
  await act(() => vi.advanceTimersByTimeAsync(100));
  expect(heading()).toBe("Loading");
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(heading()).toBe("My account");
  vi.useRealTimers();
});

test("the phone's back button closes the uppermost screen, then the modal, then leaves the app", async () => {
  await act(() => host.setRoot({ root: stack("Home") }));
  await act(() => host.push("Home", component("Product")));
  await act(() => host.showModal({ stack: { children: [component("SignIn")] } }));
  await act(() => host.push("SignIn", component("Reviews")));
  const fronts: (string | null | undefined)[] = [];
  const back = async () => {
    let handled = false;
    await act(async () => {
      // The answer is needed at once, not as a promise: false means that nothing was left to
      // close. From Reviews the four calls lead to SignIn, Product and Home, and the last leaves
      // Home as it is.
      handled = host.goBack();
    });
    fronts.push(document.querySelector("[data-screen]:not([aria-hidden])")?.getAttribute("data-screen"));
    return handled;
  };
  expect([await back(), await back(), await back(), await back()]).toEqual([true, true, true, false]);
  expect(fronts).toEqual(["SignIn", "Product", "Home", "Home"]);
});

test.each([
  ["far", 500, {}, true],
  ["a little", 20, {}, false],
  ["far, where it has to stay,", 500, { modal: { swipeToDismiss: false } }, false],
])("a sheet that is pulled down %s", async (_, distance, options, goes) => {
  Element.prototype.setPointerCapture = () => undefined;
  // Without layout, elements have no height to compare a pull with. At 800 pixels, a pull of 500
  // is more than half the sheet and one of 20 is a fortieth.
  vi.spyOn(Element.prototype, "clientHeight", "get").mockReturnValue(800);
  await act(() => host.setRoot({ root: stack("Home") }));
  await act(() =>
    host.showModal({
      stack: {
        children: [component("SignIn")],
        options: { modalPresentationStyle: "pageSheet", ...options },
      },
    }),
  );
  const bar = element("SignIn")?.querySelector("header");
  if (!bar) throw new Error("The sheet has no top bar");
  const pass = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));
  const finger = { pointerId: 1, isPrimary: true };
  fireEvent.pointerDown(bar, { ...finger, clientY: 80 });
  fireEvent.pointerMove(bar, { ...finger, clientY: 80 + distance });
  await pass(100);
  fireEvent.pointerUp(bar, { ...finger, clientY: 80 + distance });
  await pass(400);
  // The last entry decides: a dismissed sheet uncovers Home, which is announced again, while after
  // a sheet that stays SignIn is still the latest to have appeared.
  expect(log.at(-1)).toBe(goes ? "+Home" : "+SignIn");
});

/**
 * These have to be functions: the table below is built when the file is loaded, before
 * `beforeEach` has made the first host.
 */
const openModal = () => host.showModal(stack("SignIn"));
const openScreen = () => host.push("Home", component("Product"));
const nothing = async () => undefined;
test.each<[string, before: () => Promise<unknown>, change: () => Promise<unknown>]>([
  ["a modal", nothing, openModal],
  ["a screen", nothing, openScreen],
  ["what a modal uncovers", openModal, () => host.dismissModal("SignIn")],
  ["what a screen uncovers", openScreen, () => host.pop("Product")],
])("%s takes no presses before it has arrived", async (_, before, change) => {
  await marketplaces();
  await act(before);
  const play = Element.prototype.animate;
  // Makes animation possible, together with the media query that reports no wish for reduced
  // motion. A transition ends by its own timer and asks nothing of an animation but `cancel`, so
  // this object is enough. It comes after `before`, which thus runs without it.
  Element.prototype.animate = () => ({ cancel: () => undefined }) as Animation;
  vi.stubGlobal("matchMedia", () => ({ matches: false }));
  // Not awaited yet: the shield that keeps presses off exists only while the change is under way,
  // and has to be seen before it goes.
  const arrival = change();
  await waitFor(() => expect(document.querySelector(".nav-shield")).toBeTruthy());
  await act(async () => void (await arrival));
  await waitFor(() => expect(document.querySelector(".nav-shield")).toBeNull());
  Element.prototype.animate = play;
  vi.unstubAllGlobals();
});

test("a screen is named by its bar, and read from there on", async () => {
  // The title is given to the stack; the screen in it inherits it, shows it in its bar and takes
  // its name from there.
  await act(() => host.setRoot({ root: stack("Home", { topBar: { title: { text: "Offers" } } }) }));
  const home = page.getByRole("region", { name: "Offers" });
  expect(document.activeElement).toBe(home);
  expect(home.firstElementChild?.tagName).toBe("HEADER");
});

const Ask: HostedScreen = () => {
  const [isLoaded, setLoaded] = useState(false);
  // The dialog comes 50 ms after the screen itself, as with a sheet that loads its content first.
  // `void` keeps the timer's number from being returned to React as a cleanup function.
  useEffect(() => void setTimeout(() => setLoaded(true), 50), []);
  return isLoaded && <div role="dialog" aria-modal="true" aria-label="Sure?" />;
};
let answer = () => {};
const Checkout: HostedScreen = () => {
  const [isSure, setSure] = useState(false);
  // Set on each render, so that the test can change the screen from outside while the sheet is
  // closing.
  answer = () => setSure(true);
  return <div>{isSure ? <button type="button">Pay</button> : <button type="button">Confirm</button>}</div>;
};

test("the focus goes to a sheet whenever it comes, and afterwards to what stands where it was", async () => {
  host.registerComponent("Ask", async () => Ask);
  host.registerComponent("Checkout", async () => Checkout);
  await act(() => host.setRoot({ root: stack("Checkout") }));
  const confirm = page.getByRole("button", { name: "Confirm" });
  confirm.focus();
  fireEvent.keyDown(confirm, { key: "Enter" });
  await act(() => host.showOverlay(component("Ask")));
  await waitFor(() => expect(document.activeElement?.getAttribute("aria-label")).toBe("Sure?"));
  await act(() => host.dismissOverlay("Ask"));
  await act(async () => answer());
  await waitFor(() => expect(document.activeElement?.textContent).toBe("Pay"));
});
