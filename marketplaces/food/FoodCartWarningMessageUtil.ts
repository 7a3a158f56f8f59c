import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { inTurn } from "../../src/utils/inTurn";
import { presentTexts } from "../../src/utils/presentTexts";
import { storedValue } from "../../src/utils/storedValue";
import type { FoodWarningData } from "./FoodCheckoutSessionData";

const stored = storedValue<readonly string[]>("@ZarnAppStore:food-cart-warning-message", presentTexts);

/** Two answers in a row may bring the same warning. */
const next = inTurn();

/**
 * Shows what the server warns of in a basket, each warning once on this phone. Where the phone can't say what it has
 * shown, no warning counts as new: it would come back with every answer, and keep the customer from ordering.
 */
export const FoodCartWarningMessageUtil = {
  getPresentedPopups: (): Promise<readonly string[]> => stored.read(),

  hasNewWarning: async (uniqueId: string | undefined): Promise<boolean> => {
    if (!uniqueId) return false;
    const shown = await FoodCartWarningMessageUtil.getPresentedPopups().catch(() => [uniqueId]);
    return !shown.includes(uniqueId);
  },

  present: (
    navigator: ScreenNavigator,
    warning: FoodWarningData | undefined,
    onShow?: () => void,
    onDismiss?: () => void,
  ): Promise<void> =>
    next(async () => {
      if (!warning?.title) return;
      const { uniqueId } = warning;
      const shown = await FoodCartWarningMessageUtil.getPresentedPopups().catch(() => undefined);
      if (!shown || (uniqueId && shown.includes(uniqueId))) return;
      onShow?.();
      void navigator.showOverlay({
        screen: "zarn.FoodWarningOverlayScreen",
        passProps: { modalDetails: warning, onDismiss },
      });
      if (uniqueId) await stored.write([...shown, uniqueId]);
    }),
};
