/*
 * Draws the tab bar of a tabs container and passes presses to the host by index. The bar's own
 * look comes from the options of the screen in front, while each tab works out its look from its
 * own node and the defaults. The bar holds no selection itself: a press changes the host's state,
 * and the new `node.selected` comes back as a prop.
 */
import { type CSSProperties, memo, useCallback, useMemo, useRef } from "react";
import { Platform } from "react-native";
import type { BottomTabsOptions, ScreenOptions } from "../../platform";
import { barHeights, insets } from "./bars";
import { type BrowserNavigation, tabOptions } from "./host";
import { Icon } from "./Icon";
import type { ContainerNode, TabsNode } from "./tree";

interface Props {
  host: BrowserNavigation;
  node: TabsNode;
  /** Those of the screen in front, which may hide the bar. */
  options: ScreenOptions;
  defaults: ScreenOptions;
  isFront: boolean;
  /** Whether the bar comes or goes with a screen that moves; otherwise it does so at once. */
  isMoving: boolean;
}

export function TabBar({ host, node, options, defaults, isFront, isMoving }: Props) {
  const look = options.bottomTabs ?? {};
  // Hidden only on an explicit false. The bar then stays in the document, inert and marked with
  // `data-hidden`, by which SwipeBack finds it to bring it back during a drag.
  const isHidden = look.visible === false;
  // Lets `press` stay the same function while the node changes, so that the memoised tabs are not
  // all redrawn for a new handler. The host still gets the node of the latest render, whose
  // `selected` it needs to tell the old tab from the new.
  const latest = useRef(node);
  latest.current = node;
  const press = useCallback((index: number) => host.pressTab(latest.current, index), [host]);
  return (
    <div
      className="nav-tab-bar"
      role="tablist"
      data-os={Platform.OS}
      data-hidden={isHidden || undefined}
      data-still={!isMoving || undefined}
      aria-hidden={isHidden || !isFront || undefined}
      inert={isHidden || !isFront}
      style={{ height: barHeights().bottomTabsHeight, paddingBottom: insets.bottom, ...barStyle(look) }}
    >
      {node.children.map((child, index) => (
        <Tab
          key={child.key}
          node={child}
          index={index}
          defaults={defaults}
          isSelected={index === node.selected}
          titles={look.titleDisplayMode}
          onPress={press}
        />
      ))}
    </div>
  );
}

function barStyle({ backgroundColor, borderColor, borderWidth, shadow }: BottomTabsOptions): CSSProperties {
  // A shadow of `{ radius: 4 }` becomes "0 0 4px rgba(0, 0, 0, 0.1)"; without a shadow the
  // property stays undefined.
  return {
    backgroundColor,
    borderTopColor: borderColor,
    borderTopWidth: borderWidth,
    boxShadow: shadow && `0 0 ${shadow.radius ?? 8}px ${shadow.color ?? "rgba(0, 0, 0, 0.1)"}`,
  };
}

interface TabProps {
  node: ContainerNode;
  index: number;
  defaults: ScreenOptions;
  isSelected: boolean;
  titles: BottomTabsOptions["titleDisplayMode"];
  onPress: (index: number) => void;
}

const Tab = memo(function Tab({ node, index, defaults, isSelected, titles, onPress }: TabProps) {
  // Merges the options of every screen in the tab, so it is done again only for another node
  // object or other defaults.
  const tab = useMemo(() => tabOptions(node, defaults), [node, defaults]);
  // Whatever has no selected variant keeps its ordinary value when selected; size and icon follow
  // the same rule.
  const color = isSelected ? (tab.selectedTextColor ?? tab.textColor) : tab.textColor;
  // An unset mode counts as "alwaysShow". With "showWhenActive" the selected tab alone has its
  // title, and any other value hides them all; the button's label names the tab even then.
  const hasTitle =
    titles === undefined || titles === "alwaysShow" || (titles === "showWhenActive" && isSelected);
  const size = isSelected ? (tab.selectedFontSize ?? tab.fontSize) : tab.fontSize;
  return (
    <button
      type="button"
      role="tab"
      className="nav-tab"
      aria-selected={isSelected}
      aria-label={tab.badge ? `${tab.text ?? ""}, ${tab.badge}` : tab.text}
      tabIndex={isSelected ? 0 : -1}
      style={{
        color,
        fontFamily: tab.fontFamily,
        fontWeight: tab.fontWeight,
        fontSize: size,
      }}
      onClick={() => onPress(index)}
    >
      <span className="nav-tab-icon">
        <Icon icon={isSelected ? (tab.selectedIcon ?? tab.icon) : tab.icon} />
        {tab.badge && (
          <span className="nav-badge" style={{ background: tab.badgeColor }}>
            {tab.badge}
          </span>
        )}
      </span>
      {hasTitle && <span className="nav-tab-title">{tab.text}</span>}
    </button>
  );
});
