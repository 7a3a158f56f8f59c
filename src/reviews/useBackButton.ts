/*
 * Turns the state of a form into what its ways back do. The caller sets a mode through the
 * returned function; `modes` translates it into options for the top bar and the pop gesture, which
 * are merged at once, and into `isHeld`, which reaches `useNoWayBack` and the platform with the
 * next render.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { platform } from "../../platform";
import { ButtonsSet } from "../navigation/NavigationKit";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { useNoWayBack } from "../navigation/useNoWayBack";

export const BackButtonActionType = Object.freeze({
  /** Something is being sent. */
  DisableBackButton: "DisableBackButton",
  EnableBackButton: "EnableBackButton",
  /** The customer is asked before the screen goes. */
  UnsavedChanges: "UnsavedChanges",
  SavedChanges: "SavedChanges",
});
export type BackButtonActionType = (typeof BackButtonActionType)[keyof typeof BackButtonActionType];

/**
 * `EnableBackButton` differs from `SavedChanges` only in the pop gesture, which it leaves off.
 */
const modes: Record<
  BackButtonActionType,
  { item: string; enabled: boolean; popGesture: boolean; isHeld: boolean }
> = {
  DisableBackButton: { item: "back", enabled: false, popGesture: false, isHeld: true },
  EnableBackButton: { item: "back", enabled: true, popGesture: false, isHeld: false },
  UnsavedChanges: { item: "backWithConfirmation", enabled: true, popGesture: false, isHeld: true },
  SavedChanges: { item: "back", enabled: true, popGesture: true, isHeld: false },
};

/** The ways back from a form, which depend on what would be lost. */
export function useBackButton({ componentId }: ScreenNavigator): (mode: BackButtonActionType) => void {
  // Starting as `SavedChanges` makes a first call with that mode do nothing, so the screen's own
  // options have to match it already.
  const current = useRef<BackButtonActionType>(BackButtonActionType.SavedChanges);
  const [isHeld, setHeld] = useState(false);
  useNoWayBack(isHeld);
  useEffect(() => {
    platform.application.setHasUnsavedChanges?.(isHeld);
    // Without this, a form that goes while held would leave the app marked as having unsaved
    // changes.
    return () => platform.application.setHasUnsavedChanges?.(false);
  }, [isHeld]);
  return useCallback(
    (mode: BackButtonActionType) => {
      if (mode === current.current) return;
      current.current = mode;
      const { item, enabled, popGesture, isHeld: holds } = modes[mode];
      // With no button of that name, the left side of the bar is emptied.
      const button = ButtonsSet.item(item);
      platform.navigation.mergeOptions(componentId, {
        topBar: { leftButtons: button ? [{ ...button, enabled }] : [] },
        popGesture,
      });
      setHeld(holds);
    },
    [componentId],
  );
}
