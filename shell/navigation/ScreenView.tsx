/*
 * Draws one screen: its top bar, the room for its content and the content itself inside an error
 * boundary. Options are merged first, since the bar, the offsets, the direction and the background
 * depend on them. The content is memoised apart from these, so that a changed title or a move to
 * the back doesn't draw the app's component again.
 */
import { Component, memo, type ReactNode, useId, useMemo, useRef } from "react";
import { platform } from "../../platform";
import { barHeights, insets, sheetInset } from "./bars";
import { Directed } from "./Directed";
import type { Surroundings } from "./NavigationView";
import { backgroundOf, directionOf, mergeOptions } from "./options";
import { TopBar } from "./TopBar";
import type { ScreenNode } from "./tree";
import { useFocus } from "./useFocus";

interface Props extends Surroundings {
  node: ScreenNode;
  isOverlay?: boolean;
}

export const ScreenView = memo(function ScreenView({ node, isOverlay, ...around }: Props) {
  const { host, inherited, isFront, tabBar, inSheet } = around;
  const { id, name, Component: Screen, passProps } = node;
  const options = useMemo(() => mergeOptions(inherited, node.options), [inherited, node.options]);
  const element = useRef<HTMLElement>(null);
  // Joins the section to the title in its top bar, which names the screen for screen readers.
  const titleId = useId();
  // A toast leaves the focus where it is.
  useFocus(element, isFront && (!isOverlay || options.overlay?.interceptTouchOutside !== false));

  const { topBar, bottomTabs } = options;
  // Overlays have no top bar, and a height of 0 counts as having none.
  const hasTopBar = !isOverlay && topBar?.visible !== false && topBar?.height !== 0;
  // With a phone inset of 40 and a bar of 56, content starts at 96. Drawn behind the bar it starts
  // at 0, but in a sheet with an inset of 10 at -30, because such content adds the phone's 40
  // itself.
  const inset = inSheet ? sheetInset : insets.top;
  const barHeight = topBar?.height ?? barHeights().topBarHeight;
  // What is drawn behind a bar leaves room for it by the phone's own measures.
  const top = !hasTopBar ? 0 : topBar?.drawBehind ? inset - insets.top : inset + barHeight;
  // The tab bar's height is already 0 where there is no bar.
  const bottom = bottomTabs?.visible === false || bottomTabs?.drawBehind ? 0 : tabBar;
  const direction = directionOf(options);
  // Until the loader has set the component, the screen stands with its bar and background but
  // without content.
  const content = useMemo(
    () => (
      <Directed direction={direction}>
        <Crash name={name}>{Screen && <Screen {...passProps} componentId={id} />}</Crash>
      </Directed>
    ),
    [direction, name, Screen, passProps, id],
  );
  // A screen that isn't in front may still be seen, so it is made inert rather than removed. The
  // tabIndex of -1 lets code focus the section while the Tab key passes it by.
  return (
    <section
      ref={element}
      className="nav-screen"
      data-screen={name}
      aria-labelledby={hasTopBar ? titleId : undefined}
      aria-hidden={!isFront || undefined}
      inert={!isFront}
      tabIndex={-1}
      style={{
        background: isOverlay
          ? (node.options.layout?.componentBackgroundColor ?? "transparent")
          : backgroundOf(options.layout),
      }}
    >
      {hasTopBar && (
        <TopBar
          host={host}
          screenId={id}
          titleId={titleId}
          options={topBar}
          inset={inset}
          direction={direction}
        />
      )}
      <div className="nav-content" style={{ top, bottom }}>
        {content}
      </div>
    </section>
  );
});

/** Where even the app's own view of a broken screen fails, the others and the way back stay as they are. */
class Crash extends Component<{ name: string; children: ReactNode }, { message?: string }> {
  /**
   * No message means that nothing has failed. Once set it is never cleared, so the notice stays
   * until the screen is unmounted.
   */
  override state: { message?: string } = {};

  /**
   * String gives even a thrown undefined a text, so that render can tell it from no failure.
   */
  static getDerivedStateFromError(error: unknown) {
    return { message: String(error) };
  }

  override componentDidCatch(error: unknown) {
    platform.crashReporter.captureException(error);
  }

  override render() {
    const { message } = this.state;
    // Compared with undefined because an empty message is a failure too.
    if (message === undefined) return this.props.children;
    return (
      <div role="alert" className="nav-crash">
        <b>{this.props.name}</b> {message}
      </div>
    );
  }
}
