import { type RefObject, useEffect } from "react";
import { InteractionManager } from "react-native";
import type { TextInput } from "./TextInput";

const SETTLE_TIME = 300;

/** Gives an input the focus once the screen has settled: what is still leaving it would keep the focus. */
export function useFocusWhenSettled(input: RefObject<TextInput | null>, isWanted = true): void {
  useEffect(() => {
    if (!isWanted) return;
    let timer: ReturnType<typeof setTimeout>;
    const interactions = InteractionManager.runAfterInteractions(() => {
      timer = setTimeout(() => input.current?.ref?.focus(), SETTLE_TIME);
    });
    return () => {
      interactions.cancel();
      clearTimeout(timer);
    };
  }, [input, isWanted]);
}
