/*
 * Draws one modal, either as a full layer or as a sheet over a dimmed backdrop, and runs its
 * coming and leaving. The host marks the modal with a transition; a layout effect animates the
 * layer's element and tells the host by the transition's id when that has ended. A sheet can also
 * be dragged down: inline styles then move the element and fade the backdrop, and the host is
 * asked to dismiss the modal.
 */
import { type ReactNode, useLayoutEffect, useRef } from "react";
import type { ScreenOptions } from "../../platform";
import type { BrowserNavigation, Modal } from "./host";
import { directionOf, isSheet } from "./options";
import { PullEdge } from "./PullEdge";
import { runTransition } from "./transitions";
import { useDragAway } from "./useDragAway";

interface Props {
  host: BrowserNavigation;
  modal: Modal;
  options: ScreenOptions;
  isSeen: boolean;
  children: ReactNode;
}

/** A modal over the whole app, or a sheet that leaves some of what lies below to be seen. */
export function ModalView({ host, modal, options, isSeen, children }: Props) {
  const element = useRef<HTMLDivElement>(null);
  const { transition } = modal;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a transition runs once
  useLayoutEffect(() => {
    // Keyed by the transition's id, the effect doesn't start the movement again when the modal is
    // drawn anew midway. What runTransition returns becomes the effect's cleanup.
    if (!transition) return;
    return runTransition({
      kind: "modal",
      comes: transition.kind === "enter",
      upper: element.current,
      direction: directionOf(options),
      wish: transition.wish,
      onEnd: () => host.endTransition(transition.id),
    });
  }, [transition?.id]);

  // The drag has already moved the sheet, so the host dismisses it without an animation of its
  // own.
  const drag = useSheetDrag(element, () => {
    void host.dismissModal(modal.id, { animations: { dismissModal: { enabled: false } } });
  });
  // The second tap of two was meant for what was there before.
  const shield = transition?.kind === "enter" ? <div className="nav-shield" /> : null;
  if (!isSheet(options)) {
    return (
      <>
        {transition?.kind === "leave" ? <div className="nav-shield" /> : null}
        <div ref={element} className="nav-layer" data-unseen={!isSeen || undefined}>
          {children}
          {shield}
        </div>
      </>
    );
  }
  // Swiping is allowed unless the options forbid it, but no drag may begin while the sheet is
  // still coming or leaving.
  const canSwipe = options.modal?.swipeToDismiss !== false && !transition;
  return (
    <>
      <div className="nav-dim" data-leaves={transition?.kind === "leave" || undefined} />
      <div
        ref={element}
        className="nav-layer"
        data-sheet
        data-unseen={!isSeen || undefined}
        {...(canSwipe && drag)}
      >
        {children}
        <PullEdge className="nav-grip" />
        {shield}
      </div>
    </>
  );
}

/** A sheet is pulled down by its upper edge or its top bar. */
function useSheetDrag(element: { current: HTMLElement | null }, dismiss: () => void) {
  // The backdrop is found as the element just before the sheet, so nothing may be put between the
  // two in the markup above.
  const getParts = () => [element.current, element.current?.previousElementSibling as HTMLElement | null];
  return useDragAway({
    axis: "y",
    canStart: (target) => target.closest(".nav-grip, .nav-top-bar") !== null,
    // The 1 stands in for a missing element or one without height, so that the length is never
    // zero.
    getLength: () => element.current?.clientHeight || 1,
    // At a share of 0.25 the sheet stands a quarter of its own height lower and the backdrop has
    // an opacity of 0.75. Without a timing both take their new place at once.
    place(share, timing) {
      const [sheet, dim] = getParts();
      for (const part of [sheet, dim]) {
        part?.style.setProperty("transition", timing ? `transform ${timing}, opacity ${timing}` : "none");
      }
      sheet?.style.setProperty("transform", `translateY(${share * 100}%)`);
      dim?.style.setProperty("opacity", String(1 - share));
    },
    // Takes away the whole style attribute, so neither part can carry other inline styles that
    // should outlast a drag.
    clear() {
      for (const part of getParts()) part?.removeAttribute("style");
    },
    leave: dismiss,
  });
}
