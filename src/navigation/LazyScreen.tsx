/*
 * Loads a screen's code on demand and shows a spinner, an error with a retry button, or the screen
 * itself. LazyScreen holds the loaded component outside React, so a view mounted after a
 * successful load draws it from the first render.
 */
import { useCallback, useEffect, useState } from "react";
import { I18n } from "../i18n/I18n";
import { ActivityIndicatorScreen } from "../kit/ActivityIndicatorScreen";
import { FatalErrorScreen } from "./FatalErrorScreen";
import type { ScreenComponent, ScreenProps } from "./screens";

/** A screen of a tab that is there from the first render, while its code comes when the tab is first shown. */
export class LazyScreen {
  loaded: ScreenComponent | undefined;

  constructor(
    readonly displayName: string,
    private readonly loadScreen: () => Promise<ScreenComponent>,
  ) {}

  async load(): Promise<void> {
    // A failed load leaves the field unset, so a retry calls `loadScreen` again; after a success
    // it is not called any more.
    this.loaded ??= await this.loadScreen();
  }
}

interface Props extends ScreenProps {
  lazyScreen: LazyScreen;
  onLoaded: () => void;
}

export function LazyScreenView({ lazyScreen, onLoaded, ...props }: Props) {
  const [state, setState] = useState(lazyScreen.loaded ? "loaded" : "loading");
  const load = useCallback(async () => {
    setState("loading");
    try {
      await lazyScreen.load();
      // Told before the screen is drawn. If it throws, the view shows the failure.
      onLoaded();
      setState("loaded");
    } catch {
      setState("failed");
    }
  }, [lazyScreen, onLoaded]);

  useEffect(() => {
    if (!lazyScreen.loaded) void load();
  }, [lazyScreen, load]);

  if (state === "failed") {
    return <FatalErrorScreen title={I18n.t("common_request_failed")} onButtonPress={load} />;
  }
  const Screen = lazyScreen.loaded;
  return state === "loaded" && Screen ? <Screen {...props} /> : <ActivityIndicatorScreen />;
}
