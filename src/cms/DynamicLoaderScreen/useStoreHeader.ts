/*
 * Hands out a callback that records each shown answer and refits the top bar when its store
 * differs from the tab's. When the screen appears again after its first time, the store is set
 * once more from the `shown` ref, and on unmount it is cleared.
 */
import { useCallback, useContext, useEffect, useRef } from "react";
import { platform } from "../../../platform";
import type { CatalogPageData } from "../../catalog/CatalogPageData";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StoresUtil } from "../../navigation/StoresUtil";

const untilBack = 200;

/** Keeps the top bar, and what the tab knows of its store, in step with the store of the page shown. */
export function useStoreHeader(navigator: ScreenNavigator, screenTabIndex = 0, data?: CatalogPageData) {
  const context = useContext(Marketplace.context);
  // A ref, so the delayed call reads the page shown by then without subscribing anew.
  const shown = useRef(data);

  useEffect(() => {
    let isFirstLoadDone = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const appear = navigator.onAppear(() => {
      if (isFirstLoadDone) {
        // A page closed above this one forgets the tab's store first.
        timer = setTimeout(
          () => StoresUtil.setStoreInfo(shown.current?.storeInfo, screenTabIndex),
          untilBack,
        );
      }
      isFirstLoadDone = true;
    });
    return () => {
      appear.remove();
      // Must go with the subscription: a timer left running would put the store back after
      // clearStoreInfo.
      clearTimeout(timer);
      StoresUtil.clearStoreInfo(screenTabIndex);
    };
  }, [navigator, screenTabIndex]);

  return useCallback(
    (answer: CatalogPageData) => {
      shown.current = answer;
      const { storeInfo } = answer;
      if (!StoresUtil.isSameStore(storeInfo, screenTabIndex)) {
        const header = navigator.screenHeader();
        // A page without a store gets a top bar built from an empty record.
        const topBar = StoresUtil.getTopBarOptions(header, screenTabIndex, storeInfo ?? {}, context);
        platform.navigation.mergeOptions(navigator.componentId, { topBar });
      }
      StoresUtil.setStoreInfo(storeInfo, screenTabIndex);
    },
    [navigator, screenTabIndex, context],
  );
}
