/*
 * Acts on what a web page posts and keeps what the app must know about the page. `hear` parses a
 * message, lets `act` carry out the parts it knows, then passes the raw text to the opener. The
 * handle, the address and `canGoBack` are refs: changing them needs no render, and a late callback
 * reads their current values.
 */
import { useRef } from "react";
import type { WebViewHandle } from "../../../platform";
import { oneAtATime } from "../../navigation/oneAtATime";
import { mayKnowPosition } from "../addresses";
import { answerPosition } from "../answerPosition";
import { LisaControl } from "../LisaControl";
import type { WebViewScreenProps } from "./WebViewScreen";

/**
 * Gives undefined for text that isn't JSON and for plain values such as `5` or `null`, so `act`
 * can read fields without a check.
 */
function parse(data: string): Record<string, unknown> | undefined {
  try {
    const message: unknown = JSON.parse(data);
    return message !== null && typeof message === "object" ? (message as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
}

/** What the page and the app tell each other. */
export function usePageBridge({ navigator, uri, onMessage }: WebViewScreenProps) {
  const page = useRef<WebViewHandle>(null);
  const address = useRef("");
  const canGoBack = useRef(false);

  // The checks are independent, so one message can set off several of them.
  const act = (message: Record<string, unknown>, origin: string) => {
    if (typeof message.canGoBack === "boolean") canGoBack.current = message.canGoBack;
    if (message.device_location_request && mayKnowPosition(origin, uri)) {
      // Another page may be there by the time the position is.
      void answerPosition(() => (mayKnowPosition(address.current, uri) ? page.current : undefined));
    }
    if (message.action === "presentDynamicLoader" && typeof message.url === "string") {
      void oneAtATime(navigator).push({
        screen: "zarn.DynamicLoaderScreen",
        passProps: { unstructured: message.url },
      });
    }
    if (LisaControl.isLisa(origin)) LisaControl.handleLisaMessage(message, navigator);
  };

  return {
    page,
    hear({ data, origin }: { data: string; origin: string }): void {
      const message = parse(data);
      if (message) act(message, origin);
      onMessage?.({ nativeEvent: { data, url: origin } }, navigator);
    },
    moveTo(url: string): void {
      address.current = url;
    },
    fail(): void {
      // What the page said before no longer holds, so the next back press leaves the screen.
      canGoBack.current = false;
    },
    /** Answers false when the page has no way back of its own. */
    goBack(): boolean {
      if (!page.current || !canGoBack.current) return false;
      page.current.goBack();
      return true;
    },
  };
}
