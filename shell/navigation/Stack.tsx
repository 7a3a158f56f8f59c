/*
 * Draws the screens of one stack as scenes and moves two of them when the host sets a transition.
 * The kind of transition decides which scene is the upper and which the lower; the layout effect
 * finds their elements by key, animates them and reports the end to the host. Only the top screen
 * can be front, and between transitions only it is seen.
 */
import { useLayoutEffect, useMemo, useRef } from "react";
import { Platform } from "react-native";
import type { Surroundings } from "./NavigationView";
import { directionOf, mergeOptions } from "./options";
import { ScreenView } from "./ScreenView";
import { SwipeBack } from "./SwipeBack";
import { runTransition } from "./transitions";
import type { StackNode } from "./tree";

/** Screens one above the other; those below keep their state. */
export function Stack({ node, ...around }: Surroundings & { node: StackNode }) {
  const { host, isFront } = around;
  const { children, transition } = node;
  const element = useRef<HTMLDivElement>(null);
  // Kept as the same object between drawings, so that the memoised screens aren't drawn again for
  // nothing.
  const inherited = useMemo(
    () => mergeOptions(around.inherited, node.options),
    [around.inherited, node.options],
  );
  const top = children.at(-1);
  const leaving = transition?.leaving;
  const comes = transition?.kind === "push";
  // Pushing C onto A and B makes C the upper and B the lower. When C is popped, the children are A
  // and B again, so C comes from the transition as the upper and B is the lower. A push that also
  // has a leaving screen moves over that one.
  const upper = comes ? top : leaving;
  const lower = comes ? (leaving ?? children.at(-2)) : top;
  const direction = directionOf(inherited);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a transition runs once
  useLayoutEffect(() => {
    if (!transition) return;
    // Looks only at this stack's own scenes, so a data-key deeper inside a screen can't match.
    const find = (key = 0) => element.current?.querySelector(`:scope > [data-key="${key}"]`);
    return runTransition({
      kind: "stack",
      comes,
      upper: find(upper?.key),
      lower: find(lower?.key),
      direction,
      wish: transition.wish,
      onEnd: () => host.endTransition(transition.id),
    });
  }, [transition?.id]);

  // Swiping back needs a screen to return to and no running transition. It is allowed unless
  // popGesture is exactly false.
  const canSwipeBack =
    Platform.OS === "ios" &&
    isFront &&
    children.length > 1 &&
    !transition &&
    mergeOptions(inherited, top?.options).popGesture !== false;
  // A leaving screen lies beneath on a push and on top otherwise: C leaving A and B gives A, B, C.
  // Its key is unchanged, so React keeps its state until it has gone.
  const scenes = !leaving ? children : comes ? [leaving, ...children] : [...children, leaving];
  return (
    <div ref={element} className="nav-stack">
      {scenes.map((screen) => {
        const isSeen = screen === top || (transition !== undefined && (screen === upper || screen === lower));
        return (
          <div
            key={screen.key}
            className="nav-scene"
            data-key={screen.key}
            data-unseen={!isSeen || undefined}
          >
            <ScreenView node={screen} {...around} inherited={inherited} isFront={isFront && screen === top} />
            {/* The second tap of two was meant for the screen that was there before. */}
            {transition && screen === top ? <div className="nav-shield" /> : null}
          </div>
        );
      })}
      {canSwipeBack && <SwipeBack host={host} node={node} inherited={inherited} direction={direction} />}
    </div>
  );
}
