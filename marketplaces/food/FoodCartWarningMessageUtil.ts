import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { inTurn } from "../../src/utils/inTurn";
import type { FoodWarningData } from "./FoodCheckoutSessionData";
import { readStoredList, storeList } from "./storedList";

const KEY = "@ZarnAppStore:food-cart-warning-message";
const readShown = () => readStoredList(KEY).catch((): readonly string[] => []);

/** Two answers in a row may bring the same warning. */
const next = inTurn();

/** Shows what the server warns of in a basket, each warning once on this phone. */
export const FoodCartWarningMessageUtil = {
  hasNewWarning: async (uniqueId: string | undefined): Promise<boolean> =>
    Boolean(uniqueId) && !(await readShown()).includes(uniqueId ?? ""),

  present: (
    navigator: ScreenNavigator,
    warning: FoodWarningData | undefined,
    beforeShowing?: () => void,
    onDismiss?: () => void,
  ): Promise<void> =>
    next(async () => {
      if (!warning?.title) return;
      const { uniqueId } = warning;
      const shown = await readShown();
      if (uniqueId && shown.includes(uniqueId)) return;
      beforeShowing?.();
      void navigator.showOverlay({
        screen: "zarn.FoodWarningOverlayScreen",
        passProps: { modalDetails: warning, onDismiss },
      });
      if (uniqueId) await storeList(KEY, [...shown, uniqueId]);
    }),
};
