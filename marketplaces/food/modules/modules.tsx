import { View } from "react-native";
import type { Modules } from "../../../src/cms/moduleTable";
import { type FoodOutlet, FoodRestaurantBox } from "../../../src/kit/FoodRestaurantBox";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { DishRow } from "./DishRow";
import { FoodFlashDealsCarouselModule } from "./FoodFlashDealsCarouselModule";
import { FoodInZarnModule } from "./FoodInZarnModule";
import { FoodRankedOutletListModule } from "./FoodRankedOutletListModule";
import { FoodReorderModule } from "./FoodReorderModule";
import { FoodRewardsSliderModule } from "./FoodRewardsSliderModule";
import { FoodSavingsStripModule } from "./FoodSavingsStripModule";

export const modules: Modules = {
  outlet: ({ item, navigator, context }) => (
    <View style={styles.restaurant}>
      <FoodRestaurantBox item={item as FoodOutlet} navigator={navigator} context={context} />
    </View>
  ),
  dish: (inputs) => <DishRow {...inputs} />,
  rankedOutletList: (inputs) => <FoodRankedOutletListModule {...inputs} />,
  animatedSavingsStrip: (inputs) => <FoodSavingsStripModule {...inputs} />,
  rewardModuleSlider: (inputs) => <FoodRewardsSliderModule {...inputs} />,
  foodReorder: (inputs) => <FoodReorderModule {...inputs} />,
  flashDealOutletCarousel: (inputs) => <FoodFlashDealsCarouselModule {...inputs} />,
  foodInZarn: (inputs) => <FoodInZarnModule {...inputs} />,
};

const styles = StyleSheet.create({ restaurant: { paddingHorizontal: "$edgeSpacing", paddingVertical: 10 } });
