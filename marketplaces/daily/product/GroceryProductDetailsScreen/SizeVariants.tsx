/*
 * Lists the sizes of a product as radio rows, with price, deal and the number already in the cart.
 * The choice itself lives in the parent: a tap goes up through `onSelect`, and the new `selected`
 * comes back down to mark the row. Each row reads its own count from the store.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { PriceDiscounted } from "../../../../src/kit/Price";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { present } from "../../../../src/utils/present";
import type { GroceryProductDetailData, GroceryVariant } from "../GroceryProductDetailData";
import { heldOf, lineOf, sizeOf } from "../offers";
import { styles } from "./styles";

interface Props {
  item: GroceryProductDetailData;
  selected: GroceryVariant | undefined;
  onSelect: (variant: GroceryVariant) => void;
}

/** The sizes, each with its price and how many of it lie in the cart. */
export function SizeVariants({ item, selected, onSelect }: Props) {
  const variants = present(item.variants);
  // Without sizes the heading goes too, and the sheet sells the product itself.
  if (variants.length === 0) return null;
  // Sizes are matched by `lineOf`, not by object, so the mark survives when the same size arrives
  // as a new object. The same value is the row's key and must differ between sizes.
  return (
    <View style={[styles.block, styles.divided]}>
      <Text accessibilityRole="header" style={styles.header}>
        {I18n.t("grocery_select_variant_size")}
      </Text>
      <View accessibilityRole="radiogroup">
        {variants.map((variant) => (
          <Variant
            key={lineOf(variant)}
            variant={variant}
            isSelected={selected !== undefined && lineOf(variant) === lineOf(selected)}
            onSelect={onSelect}
          />
        ))}
      </View>
    </View>
  );
}

interface VariantProps {
  variant: GroceryVariant;
  isSelected: boolean;
  onSelect: (variant: GroceryVariant) => void;
}

/**
 * A component of its own because it calls a hook: inside the `map` the number of hook calls would
 * change with the number of sizes.
 */
function Variant({ variant, isSelected, onSelect }: VariantProps) {
  const { price, deal } = variant;
  const held = useAppSelector(heldOf(variant));
  return (
    <RadioRow
      isSelected={isSelected}
      title={sizeOf(variant)}
      note={
        <View style={styles.variantPrice}>
          <PriceDiscounted price={price} salePrice={deal?.deal_price} salePriceStyle={styles.variantAmount} />
          {deal?.deal_price ? <Text style={styles.dealTag}>{I18n.t("grocery_deal")}</Text> : null}
        </View>
      }
      onPress={() => onSelect(variant)}
      style={styles.variant}
    >
      {held > 0 ? (
        <Text accessibilityLabel={I18n.t("grocery_in_cart", { count: held })} style={styles.held}>
          {held}
        </Text>
      ) : null}
    </RadioRow>
  );
}
