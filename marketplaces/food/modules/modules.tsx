/*
 * Maps the type of a piece of content to the function that draws it. A caller picks a function by
 * the item's `type` and calls it with the module's inputs. The entries for one outlet and one dish
 * pass on just the fields that their cards take, while the others hand all inputs to a component
 * of their own.
 */
import { View } from "react-native";
import type { Modules } from "../../../src/cms/moduleTable";
import type { FoodOutlet } from "../../../src/kit/FoodRestaurantBox";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { FoodDishItem } from "../FoodDishItem";
import { OutletCard } from "../OutletCard";
import { FoodFlashDealsCarouselModule } from "./FoodFlashDealsCarouselModule";
import { FoodInZarnModule } from "./FoodInZarnModule";
import { FoodRankedOutletListModule } from "./FoodRankedOutletListModule";
import { FoodReorderModule } from "./FoodReorderModule";
import { FoodRewardsSliderModule } from "./FoodRewardsSliderModule";
import { FoodSavingsStripModule } from "./FoodSavingsStripModule";

/**
 * `satisfies` checks the entries against `Modules` but keeps the exact keys, so `keyof typeof
 * modules` is still a list of the types drawn here.
 */
export const modules = {
  // The item itself is the outlet; the cast checks none of its fields.
  outlet: ({ item, navigator, context, isHomeScreen }) => (
    <View style={styles.restaurant}>
      <OutletCard
        item={item as FoodOutlet}
        navigator={navigator}
        context={context}
        isHomeScreen={isHomeScreen}
      />
    </View>
  ),
  dish: ({ item, navigator, context, isHomeScreen }) => (
    <FoodDishItem item={item} navigator={navigator} context={context} isHomeScreen={isHomeScreen} />
  ),
  rankedOutletList: (inputs) => <FoodRankedOutletListModule {...inputs} />,
  animatedSavingsStrip: (inputs) => <FoodSavingsStripModule {...inputs} />,
  rewardModuleSlider: (inputs) => <FoodRewardsSliderModule {...inputs} />,
  foodReorder: (inputs) => <FoodReorderModule {...inputs} />,
  flashDealOutletCarousel: (inputs) => <FoodFlashDealsCarouselModule {...inputs} />,
  foodInZarn: (inputs) => <FoodInZarnModule {...inputs} />,
} satisfies Modules;

const styles = StyleSheet.create({ restaurant: { paddingHorizontal: "$edgeSpacing", paddingVertical: 10 } });
