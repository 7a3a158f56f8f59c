import { type ReactNode, useEffect, useState } from "react";
import { Provider, useStore } from "react-redux";
import type { AppState } from "../store/AppState";
import type { AppStore } from "../store/appStore";
import type { ScreenNavigator } from "./ScreenNavigator";

/** The store as it was when something covered the screen; what changed since is told when it is seen again. */
function makeStill(store: AppStore) {
  const listeners = new Set<() => void>();
  let held: AppState | undefined;
  const tell = () => {
    for (const listener of [...listeners]) listener();
  };
  return {
    store: {
      ...store,
      getState: () => held ?? store.getState(),
      subscribe(listener: () => void) {
        listeners.add(listener);
        return () => void listeners.delete(listener);
      },
    } as AppStore,
    follow: () => store.subscribe(() => !held && tell()),
    hold() {
      held = store.getState();
    },
    release() {
      held = undefined;
      tell();
    },
  };
}

interface Props {
  navigator: Pick<ScreenNavigator, "onAppear" | "onDisappear">;
  children: ReactNode;
}

/** Draws a screen of a tab from the store only while it can be seen: a tap on another tab need not wait for it. */
export function StillWhileCovered({ navigator, children }: Props) {
  const store = useStore<AppState>() as AppStore;
  const [still] = useState(() => makeStill(store));
  useEffect(() => {
    const unfollow = still.follow();
    const subscriptions = [navigator.onAppear(still.release), navigator.onDisappear(still.hold)];
    return () => {
      unfollow();
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator, still]);
  return <Provider store={still.store}>{children}</Provider>;
}
