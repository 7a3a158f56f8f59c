import { useEffect } from "react";
import { platform } from "../../platform";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { useAppSelector } from "../store/AppHooks";
import { offeredHelpEntry } from "./findHelpEntry";
import { SmartAssistUtil } from "./SmartAssistUtil";

/** Keeps the way to the help in the screen's top bar for as long as the server offers it. */
export function useLiveHelpButton(navigator: ScreenNavigator, entryPointCode: string): void {
  const title = useAppSelector((state) => offeredHelpEntry(state, entryPointCode)?.title);
  const page = useAppSelector((state) => offeredHelpEntry(state, entryPointCode)?.next_page_code);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another title needs another button
  useEffect(() => {
    if (!page) return undefined;
    SmartAssistUtil.addHelpHeaderButton(navigator, entryPointCode);
    return () => platform.navigation.mergeOptions(navigator.componentId, { topBar: { rightButtons: [] } });
  }, [navigator, entryPointCode, page, title]);
}
