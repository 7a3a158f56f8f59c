/*
 * Lets a drag from the leading edge uncover the screen below and then pop the upper one. While the
 * finger moves, `place` writes styles straight to the elements, past React, so `release` has to
 * take them off again. That happens through `clear`, or in `leave` once the host has finished the
 * pop.
 */
import { useRef } from "react";
import type { ScreenOptions } from "../../platform";
import type { BrowserNavigation } from "./host";
import { mergeOptions } from "./options";
import { PullEdge } from "./PullEdge";
import type { StackNode } from "./tree";
import { useDragAway } from "./useDragAway";

interface Props {
  host: BrowserNavigation;
  node: StackNode;
  inherited: ScreenOptions;
  direction: "ltr" | "rtl";
}

type Part = HTMLElement | null | undefined;

function release(...parts: readonly Part[]): void {
  for (const part of parts) {
    for (const name of ["transform", "transition", "--covered"]) part?.style.removeProperty(name);
    delete part?.dataset.peeks;
  }
}

/** The leading edge of an iPhone: a finger that comes in from there pulls the screen away. */
export function SwipeBack({ host, node, inherited, direction }: Props) {
  const element = useRef<HTMLDivElement>(null);
  const forward = direction === "rtl" ? -1 : 1;
  // With a single screen in the stack, `under` is that screen and `over` is undefined, so `leave`
  // pops nothing.
  const [under, over] = node.children.slice(-2);

  // Looks the elements up anew at each call, as React may have replaced them. The tab bar is
  // included only if it is hidden now and the screen below would show it.
  const getParts = (): readonly [under: Part, over: Part, tabBar: Part] => {
    const stack = element.current?.parentElement;
    const find = (key = 0) => stack?.querySelector<HTMLElement>(`:scope > [data-key="${key}"]`);
    const comesBack = mergeOptions(inherited, under?.options).bottomTabs?.visible !== false;
    const tabs = comesBack ? stack?.closest(".nav-layer")?.parentElement : undefined;
    return [
      find(under?.key),
      find(over?.key),
      tabs?.querySelector<HTMLElement>(":scope > .nav-tab-bar[data-hidden]"),
    ];
  };

  const drag = useDragAway({
    axis: "x",
    forward,
    getLength: () => element.current?.parentElement?.clientWidth || 1,
    // At a share of 0.25 from left to right, the upper screen stands at 25%, the lower one at
    // -22.5%, and `--covered` is 0.75. From right to left both shifts change sign.
    place(share, timing) {
      const parts = getParts();
      const [below, above, tabBar] = parts;
      for (const part of parts) {
        part?.style.setProperty("transition", timing ? `transform ${timing}, clip-path ${timing}` : "none");
      }
      if (below) below.dataset.peeks = "";
      below?.style.setProperty("transform", `translateX(${(share - 1) * 30 * forward}%)`);
      above?.style.setProperty("transform", `translateX(${share * 100 * forward}%)`);
      tabBar?.style.setProperty("--covered", String(1 - share));
    },
    clear: () => release(...getParts()),
    leave() {
      // Gathered before the pop, which removes the upper screen from the stack. The pop runs
      // without animation because the drag has already moved the screen, and the styles stay on
      // until it is done, or the old screen would jump back into view.
      const parts = getParts();
      const gone = over && host.pop(over.id, { animations: { pop: { enabled: false } } });
      void gone?.then(() => release(...parts));
    },
  });
  return <PullEdge ref={element} className="nav-edge" {...drag} />;
}
