import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { I18n } from "../../../src/i18n/I18n";
import { FoodRestaurantBox } from "../../../src/kit/FoodRestaurantBox";
import { Timer } from "../../../src/kit/Timer";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { OutletCarousel } from "./OutletCarousel";
import { sourceOf } from "./OutletRow";

/** Offers of restaurants, each with the time that is left for it. */
export const FoodFlashDealsCarouselModule = (inputs: ModuleInputs) => (
  <OutletCarousel
    inputs={inputs}
    width={ThemeManager.metrics.productBoxCarouselWidth() + 16}
    renderOutlet={(outlet) => (
      <FoodRestaurantBox
        item={outlet}
        navigator={inputs.navigator}
        context={sourceOf(inputs)}
        pictureFooter={
          // Clocks rest off the screen.
          inputs.isInScreenBounds ? (
            <Timer
              title={I18n.t("food_deal_ends_in")}
              expiry={outlet.flashDealEndsAt}
              digitsOnly
              disableDays
              style={styles.countdown}
              textStyle={styles.text}
            />
          ) : null
        }
      />
    )}
  />
);

const styles = StyleSheet.create({
  countdown: {
    justifyContent: "space-between",
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: "rgba(255, 255, 255, 0.6)",
  },
  text: { fontSize: 13, fontWeight: "600", color: "$foodChineseBlack" },
});
