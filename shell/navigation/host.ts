/*
 * Keeps the tree of open screens and answers the app's calls to change it. A call loads what it
 * needs, builds a new state and hands it to `set`, which signals the view; the view draws and then
 * calls `rendered`, which reports appearances and resolves the promises of `show`. Animated
 * changes also put a transition id into the state, and their promises wait until the view calls
 * `endTransition` with it. The app's ids are resolved against the state at the time of use, while
 * edits go by numeric key.
 */
import { Platform } from "react-native";
import type {
  HostedScreen,
  Layout,
  NavigationHost,
  ScreenEvent,
  ScreenOptions,
  TabPressedEvent,
  TabSelectedEvent,
  TransitionOptions,
} from "../../platform";
import { signal } from "../ports/signal";
import { barHeights } from "./bars";
import { mergeOptions, mergeTab, splitTabChoice } from "./options";
import { type Coming, forget, ScreenLoader } from "./ScreenLoader";
import { ScreenRegistry } from "./ScreenRegistry";
import { canAnimate, fadeOver } from "./transitions";
import {
  type ContainerNode,
  change,
  containerNode,
  frontPath,
  inherit,
  newKey,
  onlyScreen,
  pathTo,
  type ScreenNode,
  type StackNode,
  screenNode,
  screensOf,
  type TabsNode,
} from "./tree";

export interface Modal {
  key: number;
  /** That of the layout it was opened with. */
  id: string;
  name: string;
  node: ContainerNode;
  /**
   * "leave" keeps a dismissed modal in the list so that it can still be drawn while it goes;
   * `endTransition` then removes it.
   */
  transition?: { id: number; kind: "enter" | "leave"; wish?: TransitionOptions };
}

/**
 * Replaced as a whole with each change, so that an unchanged object means an unchanged part.
 */
export interface HostState {
  root?: ContainerNode;
  modals: readonly Modal[];
  overlays: readonly ScreenNode[];
  defaults: ScreenOptions;
}

/**
 * A modal on its way in counts as open, one on its way out does not.
 */
const isOpen = (modal: Modal) => modal.transition?.kind !== "leave";

/**
 * The topmost open modal covers the root. Overlays are left out, as they do not take the front
 * from the screen beneath.
 */
const frontOf = ({ root, modals }: HostState) => {
  const node = modals.findLast(isOpen)?.node ?? root;
  return node && frontPath(node);
};

/** What tells a second tap from another wish: the same screen may show something else. */
const wishOf = ({ name, passProps }: ScreenNode) =>
  JSON.stringify([name, ...Object.entries(passProps).filter(([, value]) => typeof value !== "object")]);

const event = ({ id, name }: ScreenNode): ScreenEvent => ({ componentId: id, componentName: name });

/** Keeps what is open; NavigationView draws it. */
export class BrowserNavigation implements NavigationHost {
  private state: HostState = { modals: [], overlays: [], defaults: {} };
  readonly screens = new ScreenRegistry();
  /**
   * Must come after `screens`, which is read at once. `shown` may be declared later, since the
   * callback reads it only when called.
   */
  private readonly loader = new ScreenLoader(this.screens, {
    edit: (key, edit) => this.edit(key, edit),
    hasBeenShown: (key) => this.shown.has(key),
  });
  private readonly changed = signal<void>();
  /**
   * The screens whose appearance has been reported and not yet their disappearance, by key:
   * `rendered` adds them, `set` removes them.
   */
  private readonly appeared = new Map<number, ScreenNode>();
  /** The keys of all screens that have ever appeared. */
  private readonly shown = new Set<number>();
  /**
   * Loads under way, by the wish that started them; see `once`.
   */
  private readonly opening = new Map<string, Promise<unknown>>();
  /**
   * What is still loading for each place. Clearing a set calls its loads off.
   */
  private readonly coming: Record<"root" | "modal" | "overlay", Coming> = {
    root: new Set(),
    modal: new Set(),
    overlay: new Set(),
  };
  /**
   * Resolves the promise of each running transition, by its id.
   */
  private readonly transitions = new Map<number, () => void>();
  /**
   * Called once the next picture is drawn.
   */
  private afterRender: (() => void)[] = [];
  private launched = false;

  private readonly appLaunched = signal<void>();
  private readonly screenAppeared = signal<ScreenEvent>();
  private readonly screenDisappeared = signal<ScreenEvent>();
  private readonly tabSelected = signal<TabSelectedEvent>();
  private readonly tabPressed = signal<TabPressedEvent>();
  private readonly buttonPressed = signal<{ componentId: string; buttonId: string }>();
  private readonly modalDismissed = signal<ScreenEvent>();

  readonly onScreenAppeared = this.screenAppeared.on;
  readonly onScreenDisappeared = this.screenDisappeared.on;
  readonly onTabSelected = this.tabSelected.on;
  readonly onTabPressed = this.tabPressed.on;
  readonly onButtonPressed = this.buttonPressed.on;
  readonly onModalDismissed = this.modalDismissed.on;

  onAppLaunched(listener: () => void) {
    // A listener that comes after the launch is still told, but in a microtask, so that the caller
    // has its subscription first.
    if (this.launched) queueMicrotask(listener);
    return this.appLaunched.on(listener);
  }

  /** The shell calls it once the app has registered its screens. */
  launch(): void {
    this.launched = true;
    this.appLaunched.emit();
  }

  async constants() {
    return barHeights();
  }

  // Screens

  registerComponent(name: string, load: () => Promise<HostedScreen>): void {
    this.screens.add(name, load);
  }

  registerOthers(register: () => Promise<void>): void {
    this.screens.addOthers = register;
  }

  // Layouts

  async setRoot({ root: layout }: { root: Layout }): Promise<unknown> {
    const container = containerNode(layout);
    // A later call takes over from an earlier one that is still loading. The old root stays in
    // view until the new front screen is there.
    this.coming.root.clear();
    this.callOff("modal");
    const root = await this.loader.loadFront(container, this.coming.root);
    if (!root) return undefined;
    // Read after the load, so that modals opened or closed in the meantime are counted rightly.
    // Their dismissal is reported once the new root is drawn.
    const closed = this.state.modals;
    const replace = () => this.show({ ...this.state, root, modals: [] });
    const path = frontPath(root);
    const waits =
      path.front && this.effective(path.front, path.containers).animations?.setRoot?.waitForRender;
    await (waits ? fadeOver(replace) : replace());
    for (const modal of closed) this.reportDismissed(modal);
    // Screens that cannot be seen yet are not waited for, so they don't hold up the caller.
    void this.loader.loadCovered(root).then(() => this.loader.prepareCovered(root));
    return root.id;
  }

  push(componentId: string, layout: Layout): Promise<unknown> {
    const screen = onlyScreen(layout);
    const load = () => this.loader.load(screen);
    return this.once(`${componentId} ${wishOf(screen)}`, screen.name, load, async (loaded) => {
      // Looked up only after the load, during which the stack may have changed or closed; in the
      // latter case the push comes to nothing.
      const stack = this.stackOf(componentId);
      if (!stack) return undefined;
      await this.setStack(stack, [...stack.children, loaded], "push", this.wishes(loaded).push);
      return loaded.id;
    });
  }

  async pop(componentId: string, options?: ScreenOptions): Promise<unknown> {
    const stack = this.stackOf(componentId);
    const top = stack?.children.at(-1);
    // The last screen of a stack is never popped; the call then answers undefined.
    if (!stack || !top || stack.children.length < 2) return undefined;
    // The id of a screen in the stack removes that very screen, even a covered one. The id of the
    // stack or of tabs matches none of them and so means the top.
    const screen = stack.children.find(({ id }) => id === ownerOf(componentId)) ?? top;
    const children = stack.children.filter((child) => child !== screen);
    if (screen !== top) {
      // Nothing moves in view when a covered screen goes, so there is no transition.
      await this.showStack(stack, children);
    } else {
      // The caller's options are merged last, so SwipeBack can switch the animation off for a
      // single pop.
      const wish = mergeOptions({ animations: this.wishes(top) }, options).animations?.pop;
      await this.setStack(stack, children, "pop", wish, top);
    }
    return screen.id;
  }

  async popToRoot(componentId: string): Promise<unknown> {
    const stack = this.stackOf(componentId);
    const top = stack?.children.at(-1);
    if (!stack || !top || stack.children.length < 2) return undefined;
    // The screens between go at once, without an animation of their own; only the top one is seen
    // leaving.
    await this.setStack(stack, stack.children.slice(0, 1), "pop", this.wishes(top).pop, top);
    return stack.children[0]?.id;
  }

  async setStackRoot(componentId: string, layout: Layout): Promise<unknown> {
    const screen = await this.loader.load(onlyScreen(layout));
    const stack = this.stackOf(componentId);
    if (!stack) return undefined;
    // Without animation unless the options ask for one: `enabled` from the wish overwrites the
    // false before it.
    const wish = { enabled: false, ...this.wishes(screen).setStackRoot };
    // The old top is passed as the leaving screen, so that it can still be drawn although it is no
    // longer among the children.
    await this.setStack(stack, [screen], "push", wish, stack.children.at(-1));
    return screen.id;
  }

  showModal(layout: Layout): Promise<unknown> {
    const container = containerNode(layout);
    const { front } = frontPath(container);
    const name = front?.name ?? "";
    const load = () => this.loader.loadFront(container, this.coming.modal);
    return this.once(`modal ${front && wishOf(front)}`, name, load, async (node) => {
      if (!node) return undefined;
      // For a layout of a single component the app knows the screen's id, not that of the
      // container put around it.
      const id = "component" in layout ? (front?.id ?? node.id) : node.id;
      const modal: Modal = { key: newKey(), id, name, node };
      const wish = this.wishes(frontPath(node).front, node).showModal;
      // The callback runs before `animate` returns, so the modal has its transition when it enters
      // the state.
      const done = this.animate(wish, (transition) => {
        if (transition) modal.transition = { id: transition, kind: "enter", wish };
      });
      await this.show({ ...this.state, modals: [...this.state.modals, modal] });
      void this.loader.loadCovered(node);
      // The promise resolves after the modal has come to rest, not when it is first drawn.
      await done;
      return id;
    });
  }

  async dismissModal(componentId: string, options?: ScreenOptions): Promise<unknown> {
    // The id may belong to a modal that is still loading and that the state does not know yet.
    forget(componentId, this.coming.modal);
    const modal = this.modalOf(componentId);
    if (modal) await this.dismiss([modal], options);
    return modal?.id;
  }

  async dismissAllModals(options?: ScreenOptions): Promise<unknown> {
    this.callOff("modal");
    await this.dismiss(this.state.modals.filter(isOpen), options);
    return undefined;
  }

  countModals(): number {
    return this.state.modals.filter(isOpen).length;
  }

  private async dismiss(closed: readonly Modal[], options?: ScreenOptions): Promise<void> {
    const top = closed.at(-1);
    if (!top) return;
    const { front } = frontPath(top.node);
    const wish = mergeOptions({ animations: this.wishes(front, top.node) }, options).animations?.dismissModal;
    // Only a modal in front is seen leaving; one that lies under another goes without animation.
    const isFront = this.state.modals.findLast(isOpen) === top;
    let leaving: Modal | undefined;
    const done = this.animate({ ...wish, ...(!isFront && { enabled: false }) }, (id) => {
      if (id) leaving = { ...top, transition: { id, kind: "leave", wish } };
    });
    // If A, B and C are all dismissed, A and B vanish at once, and C stays marked as leaving until
    // its transition ends. Modals not in `closed` are kept.
    const modals = this.state.modals.flatMap((modal) => {
      if (modal === top && leaving) return leaving;
      return closed.includes(modal) ? [] : modal;
    });
    await this.show({ ...this.state, modals });
    await done;
    // The app hears of it last, when the transition is over, and for each modal that went.
    for (const modal of closed) this.reportDismissed(modal);
  }

  private reportDismissed({ id, name }: Modal): void {
    this.modalDismissed.emit({ componentId: id, componentName: name });
  }

  async showOverlay(layout: Layout): Promise<unknown> {
    if (!("component" in layout)) throw new Error("An overlay is a single screen");
    const overlay = screenNode(layout.component);
    // An overlay stands by itself, without a container around it, and is added without a
    // transition.
    const load = () => this.loader.loadFor(overlay, overlay, this.coming.overlay);
    return this.once(`overlay ${wishOf(overlay)}`, overlay.name, load, async (screen) => {
      if (!screen) return undefined;
      await this.show({ ...this.state, overlays: [...this.state.overlays, screen] });
      return screen.id;
    });
  }

  async dismissOverlay(componentId: string): Promise<unknown> {
    forget(componentId, this.coming.overlay);
    const overlays = this.state.overlays.filter(({ id }) => id !== componentId);
    // An unknown id changes nothing. `show` would only cause a needless drawing then.
    if (overlays.length < this.state.overlays.length) await this.show({ ...this.state, overlays });
    return componentId;
  }

  async dismissAllOverlays(): Promise<unknown> {
    this.callOff("overlay");
    if (this.state.overlays.length > 0) await this.show({ ...this.state, overlays: [] });
    return undefined;
  }

  // Options

  setDefaultOptions(defaults: ScreenOptions): void {
    // Replaces the earlier defaults as a whole; the two are not merged.
    this.set({ ...this.state, defaults: mergeOptions(defaults) });
  }

  mergeOptions(componentId: string, merged: ScreenOptions): void {
    const path = this.pathTo(componentId);
    const node = path?.at(-1);
    if (!path || !node) return;
    // The choice of a tab is no lasting option but an act, so it goes to the nearest tabs
    // container on the path and is not stored with the rest.
    const [options, tab] = splitTabChoice(merged);
    const tabs = path.findLast((one) => one.kind === "tabs");
    if (tabs?.kind === "tabs" && tab !== undefined) this.selectTab(tabs, tab);
    if (Object.keys(options).length > 0) {
      // `edit` finds the node by key in the present state, so a tab selected just above is not
      // undone.
      this.edit(node.key, (one) => ({ ...one, options: mergeOptions(one.options, options) }));
    }
  }

  updateProps(componentId: string, props: object): void {
    const node = this.pathTo(componentId)?.at(-1);
    if (node?.kind !== "screen") return;
    // Merged one level deep: a nested object in the new props replaces the old one entirely.
    this.edit(node.key, (one) => ({ ...(one as ScreenNode), passProps: { ...node.passProps, ...props } }));
  }

  // What the customer presses

  pressTab(tabs: TabsNode, index: number): void {
    const tab = tabs.children[index];
    if (!tab) return;
    const where = {
      bottomTabsId: tabs.id,
      rootComponentIds: tabs.children.map((child) => screensOf(child)[0]?.id ?? child.id),
    };
    // Such a tab is merely reported, and the app decides what the press does; the selection stays.
    if (tabOptions(tab, this.state.defaults).selectTabOnPress === false) {
      this.tabPressed.emit({ tabIndex: index, ...where });
      return;
    }
    // Pressing the third tab while the first is selected reports 2 and 0. A press on the selected
    // tab is reported too, with both numbers the same.
    this.tabSelected.emit({ selectedTabIndex: index, unselectedTabIndex: tabs.selected, ...where });
    // An iPhone's tab bar does so by itself.
    if (index === tabs.selected && Platform.OS === "ios") void this.popToRoot(tab.id);
    this.selectTab(tabs, index);
  }

  private selectTab({ key, selected, children }: TabsNode, index: number): void {
    const tab = children[index];
    // Pressing the selected tab again ends here, so no new state is made.
    if (!tab || index === selected) return;
    this.edit(key, (node) => ({ ...node, selected: index }) as TabsNode);
    void this.loader.loadCovered(tab);
  }

  pressButton(componentId: string, buttonId: string): void {
    this.buttonPressed.emit({ componentId, buttonId });
  }

  /** The phone's own way back: answers false when there is none, and the app is to be left. */
  goBack(): boolean {
    const path = frontOf(this.state);
    const stack = path?.containers.at(-1);
    if (!path?.front || stack?.kind !== "stack") return false;
    const { hardwareBackButton } = this.effective(path.front, path.containers);
    if (stack.children.length > 1) {
      // Answers true even if the option forbids the pop: the press is used up and the app is not
      // left.
      if (hardwareBackButton?.popStackOnPress !== false) void this.pop(path.front.id);
      return true;
    }
    const modal = this.state.modals.findLast(isOpen);
    if (!modal) return false;
    // Reached when the modal's stack has one screen left, so going back closes the modal itself.
    if (hardwareBackButton?.dismissModalOnPress !== false) void this.dismissModal(modal.id);
    return true;
  }

  /** Whether the screen in front lies on another one. */
  hasWayBack(): boolean {
    const stack = frontOf(this.state)?.containers.at(-1);
    // An open modal counts even over a single screen, as going back would dismiss it.
    return (stack?.kind === "stack" && stack.children.length > 1) || this.state.modals.some(isOpen);
  }

  /** An iPhone's way back stays within the stack. */
  swipeBack(): void {
    const path = frontOf(this.state);
    if (!path?.front || this.effective(path.front, path.containers).popGesture === false) return;
    // `pop` itself leaves a stack of one screen as it is, so no check is needed here.
    void this.pop(path.front.id);
  }

  // State

  readonly subscribe = (listener: () => void) => {
    // An arrow function, like `getState`, so that both can be handed over without losing `this`.
    const { remove } = this.changed.on(listener);
    return () => remove();
  };

  readonly getState = (): HostState => this.state;

  private set(state: HostState): void {
    // Assigned before any event goes out, so listeners that read the state find the new one.
    // Disappearances are reported here, before the view has drawn; appearances wait for
    // `rendered`.
    this.state = state;
    const visible = this.visible();
    for (const screen of this.appeared.values()) {
      if (visible.some(({ key }) => key === screen.key)) continue;
      this.appeared.delete(screen.key);
      this.screenDisappeared.emit(event(screen));
    }
    this.changed.emit();
  }

  /** The view reports each picture, so that screens hear of their appearance once they can listen. */
  rendered(): void {
    for (const screen of this.visible()) {
      // A screen whose component has not loaded yet is passed over and gets its turn after a later
      // drawing. One already reported is not reported again while it stays visible.
      if (!screen.Component || this.appeared.has(screen.key)) continue;
      this.appeared.set(screen.key, screen);
      this.shown.add(screen.key);
      this.screenAppeared.emit(event(screen));
    }
    // The list is emptied first, so that whatever these callbacks add waits for the next picture.
    const waiting = this.afterRender;
    this.afterRender = [];
    for (const go of waiting) go();
  }

  private show(state: HostState): Promise<void> {
    // Registered before `set`, as the view could draw and call `rendered` while the signal is
    // still going out.
    const shown = new Promise<void>((resolve) => {
      this.afterRender.push(resolve);
    });
    this.set(state);
    return shown;
  }

  private visible(): readonly ScreenNode[] {
    // A modal makes the screen below it disappear; an overlay is visible beside it.
    const front = frontOf(this.state)?.front;
    return front ? [front, ...this.state.overlays] : this.state.overlays;
  }

  private edit(key: number, edit: Parameters<typeof change>[2]): void {
    this.set(this.edited(key, edit));
  }

  private edited(key: number, edit: Parameters<typeof change>[2]): HostState {
    const { root, modals, overlays } = this.state;
    return {
      ...this.state,
      root: root && change(root, key, edit),
      modals: modals.map((modal) => {
        const node = change(modal.node, key, edit);
        // A modal without the node keeps its identity, so the view can tell that nothing changed
        // in it.
        return node === modal.node ? modal : { ...modal, node };
      }),
      overlays: overlays.map((overlay) => change(overlay, key, edit)),
    };
  }

  private pathTo(componentId: string) {
    const { root, modals, overlays } = this.state;
    const id = ownerOf(componentId);
    // Searched from the front backwards: overlays, modals from the top down, then the root. If an
    // id is open twice, the first hit wins.
    for (const tree of [...overlays, ...modals.map(({ node }) => node).reverse(), ...(root ? [root] : [])]) {
      const path = pathTo(tree, id);
      if (path) return path;
    }
    return undefined;
  }

  private stackOf(componentId: string): StackNode | undefined {
    const path = this.pathTo(componentId);
    // The innermost stack around the id. If there is none and the id names tabs, the stack in
    // front within them is taken.
    const stack = path?.findLast((node) => node.kind === "stack");
    if (stack?.kind === "stack") return stack;
    const last = path?.at(-1);
    const front = last?.kind === "tabs" ? frontPath(last).containers.at(-1) : undefined;
    return front?.kind === "stack" ? front : undefined;
  }

  private modalOf(componentId: string): Modal | undefined {
    const id = ownerOf(componentId);
    return this.state.modals.findLast(
      (modal) => isOpen(modal) && (modal.id === id || pathTo(modal.node, id)),
    );
  }

  private effective(screen: ScreenNode, containers: readonly ContainerNode[]): ScreenOptions {
    const { defaults } = this.state;
    // Goes from the outermost container down to the screen, each step building on the result of
    // the one before.
    return [...containers, screen].reduce((options, node) => inherit(options, node, defaults), defaults);
  }

  private wishes(screen: ScreenNode | undefined, container?: ContainerNode) {
    // Considers three levels, the later winning: defaults, the given container, the screen.
    return mergeOptions(this.state.defaults, container?.options, screen?.options).animations ?? {};
  }

  // Transitions

  private async setStack(
    stack: StackNode,
    children: readonly ScreenNode[],
    kind: "push" | "pop",
    wish?: TransitionOptions,
    leaving?: ScreenNode,
  ): Promise<void> {
    let transition: StackNode["transition"];
    // A stack in an unselected tab or below an open modal changes without animation, since nobody
    // sees it.
    const isSeen = frontOf(this.state)?.containers.some(({ key }) => key === stack.key);
    const done = this.animate({ ...wish, ...(!isSeen && { enabled: false }) }, (id) => {
      if (id) transition = { id, kind, leaving, wish };
    });
    await this.showStack(stack, children, transition);
    await done;
  }

  private showStack(
    stack: StackNode,
    children: readonly ScreenNode[],
    transition?: StackNode["transition"],
  ): Promise<void> {
    // Without a `transition` this also clears one left from an earlier change.
    return this.show(this.edited(stack.key, (node) => ({ ...node, children, transition }) as StackNode));
  }

  private animate(wish: TransitionOptions | undefined, start: (id?: number) => void): Promise<void> {
    // `start` is called before this returns in either case, without an id when nothing is to move.
    // Callers rely on that to put the id into the state they show next.
    if (wish?.enabled === false || !canAnimate()) {
      start();
      return Promise.resolve();
    }
    const id = newKey();
    start(id);
    return new Promise((resolve) => {
      // Stored before the state with this id is shown, so that `endTransition` finds it however
      // early the view reports.
      this.transitions.set(id, resolve);
    });
  }

  /** The view reports the end of a transition, also when another change cut it short. */
  endTransition(id: number): void {
    const resolve = this.transitions.get(id);
    // A second report for the same id has no effect.
    if (!resolve) return;
    this.transitions.delete(id);
    const { root, modals } = this.state;
    // Walks through tabs down to the stacks and returns the same object wherever nothing changed.
    const settle = (node: ContainerNode): ContainerNode => {
      if (node.kind === "stack")
        return node.transition?.id === id ? { ...node, transition: undefined } : node;
      const children = node.children.map(settle);
      return children.every((child, index) => child === node.children[index]) ? node : { ...node, children };
    };
    this.set({
      ...this.state,
      root: root && settle(root),
      modals: modals.flatMap((modal) => {
        if (modal.transition?.id !== id) return { ...modal, node: settle(modal.node) };
        // A modal that was leaving now goes for good; one that was entering just loses its mark.
        return modal.transition.kind === "leave" ? [] : { ...modal, transition: undefined };
      }),
    });
    // Comes after `set`, so whoever waits finds the transition gone from the state.
    resolve();
  }

  /** What still loads never shows, and can be wished for again. */
  private callOff(place: "modal" | "overlay"): void {
    this.coming[place].clear();
    // Forgets the promise too, or the same wish would get the one called off instead of a new
    // load. Keys begin with the place, as in "modal " or "overlay ".
    for (const key of this.opening.keys()) if (key.startsWith(`${place} `)) this.opening.delete(key);
  }

  /** A second tap while the screen is still loading opens nothing more. */
  private once<Loaded>(
    key: string,
    name: string,
    load: () => Promise<Loaded>,
    show: (loaded: Loaded) => Promise<unknown>,
  ): Promise<unknown> {
    const first = this.opening.get(key);
    // The second caller gets the first one's promise, and with it the same result.
    if (first) return first;
    // The key is dropped once loading ends, before `show` runs, and also if the load fails, so the
    // wish can be tried again. The failure still reaches the caller.
    const opened = load()
      .finally(() => this.opening.delete(key))
      .then(show);
    // A screen that is ready needs no guard against slow loading, so each wish for it opens one.
    if (!this.loader.isReady(name)) this.opening.set(key, opened);
    return opened;
  }
}

/** Components in a screen's top bar have ids that begin with the screen's. */
export const barComponentId = (screenId: string, name: string) => `${screenId}/${name}`;
/**
 * "s1/title" gives "s1"; an id without a slash is returned as it is.
 */
const ownerOf = (componentId: string) => componentId.split("/")[0] ?? componentId;

/** A tab's look may be set on its stack or on any screen of it. */
export const tabOptions = (tab: ContainerNode, defaults: ScreenOptions) =>
  mergeTab(defaults, tab.options, ...screensOf(tab).map(({ options }) => options));
