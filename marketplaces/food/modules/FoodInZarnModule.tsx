/*
 * Shows restaurants in the shared carousel, but sends a press through the general link handler
 * instead of opening the restaurant directly. The link is the food site's address rewritten to the
 * in-app scheme, followed by the outlet's code.
 */
import config from "../../../src/api/altConfig";
import { IN_APP_URL, ModuleHelper } from "../../../src/cms/ModuleHelper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { FoodRestaurantBox } from "../../../src/kit/FoodRestaurantBox";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { OutletCarousel } from "./OutletCarousel";

/** Restaurants on the pages of another marketplace. They open in the food marketplace. */
export function FoodInZarnModule(inputs: ModuleInputs) {
  const { item, navigator, canonicalUrl, isHomeScreen, analytics } = inputs;
  // Serves as tile width and as picture width, and the height follows from it: 200 wide gives 122
  // high.
  const width = ThemeManager.metrics.foodProductBoxCarouselWidth();
  // Swaps just the scheme, so host and path stay as configured. The code is percent-encoded below,
  // so a slash in it cannot start another path segment.
  const site = config.productionFoodBaseUrl.replace("https:", IN_APP_URL);
  return (
    <OutletCarousel
      inputs={inputs}
      width={width}
      renderOutlet={(outlet) => (
        <FoodRestaurantBox
          item={outlet}
          navigator={navigator}
          imageSizeStyle={{ width, height: Math.round(0.61 * width) }}
          onPress={() =>
            ModuleHelper.handlePress({
              item: outlet,
              linkUrl: `${site}/outlet/${encodeURIComponent(outlet.outletCode)}`,
              navigator,
              canonicalUrl,
              sourceType: item.type,
              isHomeScreen,
              analytics,
            })
          }
        />
      )}
    />
  );
}
