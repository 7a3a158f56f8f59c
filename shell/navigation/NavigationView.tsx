/*
 * Draws the host's state as layers: the root, the modals in their order, the overlays and the
 * status bar. Each drawing works out afresh what can be seen and what is in front, and hands that
 * down through Container, which picks tabs or a stack. Options travel the same way, each level
 * merging its own into what it inherits. The page's direction and the status bar instead follow
 * the frontmost screen, whose options are gathered from above in one go.
 */
import { memo, type ReactNode, useEffect, useMemo, useSyncExternalStore } from "react";
import type { ScreenOptions } from "../../platform";
import { barHeights } from "./bars";
import type { BrowserNavigation, Modal } from "./host";
import { ModalView } from "./ModalView";
import { directionOf, isOpaque, isSheet, mergeOptions } from "./options";
import { ScreenView } from "./ScreenView";
import { Stack } from "./Stack";
import { StatusBar } from "./StatusBar";
import { TabBar } from "./TabBar";
import { type ContainerNode, frontPath, inherit, screensOf, type TabsNode } from "./tree";
import "./navigation.css";

export interface Surroundings {
  host: BrowserNavigation;
  /**
   * Handed down beside the inherited options because tabs start again from the default bottomTabs.
   */
  defaults: ScreenOptions;
  /** What the containers around say. */
  inherited: ScreenOptions;
  /** Whether nothing covers the place: only then can it be reached by touch, keyboard and screen reader. */
  isFront: boolean;
  /** The height of the tab bar below, 0 without one. */
  tabBar: number;
  /**
   * Screens in a sheet use the sheet's inset in place of the phone's.
   */
  inSheet?: boolean;
}

/** Everything that the host has open. Covered parts keep their state and their place, but cost no work. */
export function NavigationView({ host }: { host: BrowserNavigation }) {
  // React compares the states by identity, so getState must answer the same object until something
  // changes. Both functions are passed bare and must work without their host as `this`.
  const state = useSyncExternalStore(host.subscribe, host.getState);
  const { root, modals, overlays, defaults } = state;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each state that was drawn
  useEffect(() => host.rendered(), [host, state]);

  // A leaving modal is still drawn, but what lies below it counts as front at once.
  const openModals = modals.filter(({ transition }) => transition?.kind !== "leave");
  /** The uppermost overlay that takes all touches: what lies below it can't be reached. */
  const blocker = overlays.findLastIndex(({ options }) => options.overlay?.interceptTouchOutside !== false);
  // With a toast, an alert and another toast, where only the alert takes touches, the blocker is
  // 1: the alert and the upper toast are front, the lower toast and everything under the overlays
  // are not. Without a blocker the index is -1, which makes every overlay front.
  const blocked = blocker >= 0;
  const frontNode = openModals.at(-1)?.node ?? root;
  const front = useMemo(() => frontNode && frontOptions(frontNode, defaults), [frontNode, defaults]);
  // The tab bar's height starts at 0 here; Tabs sets the real one for its children.
  const common = { host, defaults, inherited: defaults, tabBar: 0 };

  return (
    <div className="nav" dir={directionOf(front ?? defaults)}>
      {root && (
        <Layer isSeen={!modals.some((modal) => hides(modal, defaults))}>
          <Container key={root.key} node={root} {...common} isFront={openModals.length === 0 && !blocked} />
        </Layer>
      )}
      {modals.map((modal, index) => (
        <ModalView
          key={modal.key}
          host={host}
          modal={modal}
          options={frontOptions(modal.node, defaults)}
          isSeen={!modals.slice(index + 1).some((above) => hides(above, defaults))}
        >
          <Container
            node={modal.node}
            {...common}
            isFront={modal === openModals.at(-1) && !blocked}
            inSheet={isSheet(frontOptions(modal.node, defaults))}
          />
        </ModalView>
      ))}
      {overlays.map((screen, index) => (
        <div
          key={screen.key}
          className="nav-layer"
          data-lets-touches-through={screen.options.overlay?.interceptTouchOutside === false || undefined}
        >
          <ScreenView node={screen} {...common} isFront={index >= blocker} isOverlay />
        </div>
      ))}
      <StatusBar options={front ?? defaults} />
    </div>
  );
}

function Layer({ isSeen, children }: { isSeen: boolean; children: ReactNode }) {
  return (
    <div className="nav-layer" data-unseen={!isSeen || undefined}>
      {children}
    </div>
  );
}

/** Whether nothing can be seen of what lies under a modal. */
function hides({ node, transition }: Modal, defaults: ScreenOptions): boolean {
  const options = frontOptions(node, defaults);
  // A modal that is still moving hides nothing, since what lies below shows beside it. A sheet or
  // a layout that isn't opaque never does.
  return !transition && isOpaque(options.layout) && !isSheet(options);
}

/**
 * Starts from the given defaults, goes through the containers and ends with the front screen, if
 * there is one. Tabs passes its inherited options as the defaults, to carry on from there.
 */
function frontOptions(node: ContainerNode, defaults: ScreenOptions): ScreenOptions {
  const { containers, front } = frontPath(node);
  return [...containers, ...(front ? [front] : [])].reduce(
    (options, one) => inherit(options, one, defaults),
    defaults,
  );
}

/**
 * The memo helps only while the props stay the same objects, which is why the merged options
 * further down are memoised too.
 */
const Container = memo(function Container({ node, ...around }: Surroundings & { node: ContainerNode }) {
  return node.kind === "tabs" ? <Tabs node={node} {...around} /> : <Stack node={node} {...around} />;
});

function Tabs({ node, ...around }: Surroundings & { node: TabsNode }) {
  const { host, defaults, isFront } = around;
  // What containers further out say about bottomTabs is dropped for the defaults, so the options
  // of an outer tab bar don't reach an inner one.
  const inherited = useMemo(
    () => mergeOptions({ ...around.inherited, bottomTabs: defaults.bottomTabs }, node.options),
    [around.inherited, node.options, defaults],
  );
  const selected = node.children[node.selected];
  const options = selected ? frontOptions(selected, inherited) : inherited;
  // When the bar is hidden this way its height is 0 as well, so the screens leave no room for it.
  const hasBar = !node.options.bottomTabs?.isCustomHiddenBottomTabs;
  const tabBar = hasBar ? barHeights().bottomTabsHeight : 0;
  // Tells the tab bar that the selected stack is in the middle of a transition.
  const isMoving = selected?.kind === "stack" && selected.transition !== undefined;
  return (
    <>
      {node.children.map((child, index) => {
        // One loaded screen is enough for a covered tab to be drawn. The selected tab is drawn
        // even before anything has loaded.
        const isSeen = index === node.selected;
        // Covered tabs are drawn when their screens have come, so that the first picture has less to wait for.
        if (!isSeen && !screensOf(child).some(({ Component }) => Component)) return null;
        return (
          <Layer key={child.key} isSeen={isSeen}>
            <Container
              node={child}
              host={host}
              defaults={defaults}
              inherited={inherited}
              isFront={isFront && isSeen}
              tabBar={tabBar}
              inSheet={around.inSheet}
            />
          </Layer>
        );
      })}
      {hasBar && (
        <TabBar
          host={host}
          node={node}
          options={options}
          defaults={defaults}
          isFront={isFront}
          isMoving={isMoving}
        />
      )}
    </>
  );
}
