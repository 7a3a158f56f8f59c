/*
 * Lists the restaurant's discounts in a strip that scrolls sideways, leaving out two types, and
 * opens a discount when its ticket is pressed.
 */
import { HorizontalScrollView } from "../../../../src/kit/HorizontalScrollView";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { FoodDiscountCode } from "../../discounts/FoodDiscountCode";
import { showDiscount } from "../../discounts/showDiscount";
import { FoodDiscountType } from "../../FoodConstants";
import type { FoodRestaurantData } from "../../FoodRestaurantData";

interface DiscountStripProps {
  navigator: ScreenNavigator;
  restaurant: FoodRestaurantData;
}

/** The offers that hold for the whole order, as tickets. */
export function DiscountStrip({ navigator, restaurant }: DiscountStripProps) {
  const { ITEM_LEVEL, BXGY } = FoodDiscountType;
  // A discount without a type is kept, since it equals neither of the two that are left out.
  const discounts = present(restaurant.discounts).filter(
    ({ discountType }) => discountType !== ITEM_LEVEL && discountType !== BXGY,
  );
  // Returning nothing also saves the strip's vertical padding, which would else leave a gap.
  if (discounts.length === 0) return null;
  return (
    <HorizontalScrollView
      data={discounts}
      keyExtractor={({ discountCode }, index) => discountCode ?? String(index)}
      contentContainerStyle={styles.strip}
      renderItem={({ item }) => (
        <FoodDiscountCode
          content={item.generated}
          isAutoapplied={item.isAutoapplied}
          onPress={() => showDiscount(navigator, item)}
          style={styles.ticket}
        />
      )}
    />
  );
}

/**
 * The last ticket brings its own margin of 12, so the strip's end padding is 12 less and both ends
 * come out at the same edge spacing.
 */
const styles = StyleSheet.create({
  strip: { paddingStart: "$edgeSpacing", paddingEnd: "$edgeSpacing - 12", paddingVertical: 10 },
  ticket: { marginEnd: 12 },
});
