import { View } from "react-native";
import type { CmsModuleHeader, CmsModuleItem } from "../cms/CmsPage";
import { ModuleWrapper } from "../cms/ModuleWrapper";
import type { ModuleInputs, Modules } from "../cms/moduleTable";
import { ProductCarouselModule } from "../cms/products/ProductCarouselModule";
import { type FoodOutlet, FoodRestaurantBox } from "../kit/FoodRestaurantBox";
import { StyleSheet } from "../theme/StyleSheet";
import { DishRow } from "./rows/DishRow";
import { WordPills } from "./rows/WordPills";

interface Row extends CmsModuleItem {
  title?: string;
  linkText?: string;
  linkUrl?: string;
  outlets?: CmsModuleItem["products"];
}

/** A carousel under its own header. Within the frame of its row it needs no room of its own. */
function framedCarousel(inputs: ModuleInputs, outerSpacing = inputs.item.outerSpacing) {
  const { title, linkText, linkUrl, outlets, ...item }: Row = inputs.item;
  const products = outlets ?? inputs.products;
  if (products.length === 0) return null;
  const moduleHeader: CmsModuleHeader = item.moduleHeader ?? { titleText: title, linkText, linkUrl };
  return (
    <ModuleWrapper {...inputs} item={{ ...item, moduleHeader, outerSpacing }}>
      <ProductCarouselModule
        {...inputs}
        products={products}
        moduleHeader={moduleHeader}
        moduleType={item.type}
        widgetCode={item.widgetCode}
        moduleData={inputs.item}
      />
    </ModuleWrapper>
  );
}

/** What the homes of food, daily and instant show, until those marketplaces bring rows of their own. */
export const modules: Modules = {
  outlet: ({ item, navigator, context }) => (
    <View style={styles.restaurant}>
      <FoodRestaurantBox item={item as FoodOutlet} navigator={navigator} context={context} />
    </View>
  ),
  dish: DishRow,
  flashDealOutletCarousel: (inputs) => framedCarousel(inputs),
  rankedOutletList: (inputs) => framedCarousel(inputs),
  groceryMiniCarousel: (inputs) => framedCarousel(inputs, { top: 0, bottom: 0 }),
  productCarouselDaily: (inputs) => framedCarousel(inputs),
  productCarouselInstant: (inputs) => framedCarousel(inputs),
  trendingWordsModule: WordPills,
};

const styles = StyleSheet.create({ restaurant: { paddingHorizontal: "$edgeSpacing", paddingVertical: 10 } });
