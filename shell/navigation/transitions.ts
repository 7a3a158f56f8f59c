import { Platform } from "react-native";
import type { TransitionOptions } from "../../platform";

export function canAnimate(): boolean {
  return (
    typeof Element.prototype.animate === "function" &&
    !document.hidden &&
    !window.matchMedia("(prefers-reduced-motion: reduce)").matches
  );
}

/** Keeps the old picture until the new one has been drawn, and lets it fade. */
export async function fadeOver(replace: () => Promise<void>): Promise<void> {
  if (!canAnimate() || !document.startViewTransition) return replace();
  const { updateCallbackDone, ready, finished } = document.startViewTransition(replace);
  // A window that is left meanwhile shows no fade.
  for (const step of [ready, finished]) step.catch(() => undefined);
  await updateCallbackDone;
}

interface Motion {
  duration: number;
  easing: string;
  /** Where the upper element comes from, and where the lower one goes meanwhile. */
  upper: Keyframe;
  lower?: Keyframe;
}

/** `forward` is 1 where reading goes to the right, and -1 where it goes to the left. */
const stackMotion = (forward: number): Motion =>
  Platform.OS === "ios"
    ? {
        duration: 380,
        easing: "cubic-bezier(0.32, 0.72, 0, 1)",
        upper: { transform: `translateX(${100 * forward}%)` },
        lower: { transform: `translateX(${-30 * forward}%)` },
      }
    : {
        duration: 280,
        easing: "cubic-bezier(0.2, 0, 0, 1)",
        upper: { transform: `translateX(${14 * forward}%)`, opacity: 0 },
        lower: { transform: `translateX(${-6 * forward}%)` },
      };

const modalMotion = (): Motion =>
  Platform.OS === "ios"
    ? { duration: 420, easing: "cubic-bezier(0.32, 0.72, 0, 1)", upper: { transform: "translateY(100%)" } }
    : {
        duration: 240,
        easing: "cubic-bezier(0.2, 0, 0, 1)",
        upper: { transform: "translateY(8%)", opacity: 0 },
      };

const atRest: Keyframe = { transform: "none", opacity: 1 };

interface Transition {
  kind: "stack" | "modal";
  /** Whether the upper element comes or goes. */
  comes: boolean;
  upper?: Element | null;
  lower?: Element | null;
  direction: "ltr" | "rtl";
  wish?: TransitionOptions;
  onEnd: () => void;
}

/** Moves only what the compositor moves by itself. Answers how to cut it short. */
export function runTransition({ kind, comes, upper, lower, direction, wish, onEnd }: Transition): () => void {
  const motion = kind === "stack" ? stackMotion(direction === "rtl" ? -1 : 1) : modalMotion();
  const { alpha, translationY: fall } = wish?.content ?? {};
  const duration = (alpha ?? fall)?.duration ?? motion.duration;
  const timing: KeyframeAnimationOptions = { duration, easing: motion.easing, fill: "both" };
  const play = (element: Element | null | undefined, away: Keyframe | undefined) =>
    away && element?.animate(comes ? [away, atRest] : [atRest, away], timing);
  const playBelow = (element: Element | null | undefined, away: Keyframe | undefined) =>
    away && element?.animate(comes ? [atRest, away] : [away, atRest], timing);

  const moveY = (to: number): Keyframe => ({ transform: `translateY(${to}px)` });
  const animations = alpha
    ? [upper?.animate([{ opacity: alpha.from }, { opacity: alpha.to }], timing)]
    : fall
      ? [upper?.animate([moveY(fall.from), moveY(fall.to)], timing)]
      : [play(upper, motion.upper), playBelow(lower, motion.lower)];
  // A page in the background plays nothing, but its timers run.
  const timer = setTimeout(onEnd, duration);
  return () => {
    clearTimeout(timer);
    for (const animation of animations) if (animation) animation.cancel();
    onEnd();
  };
}
