import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../src/kit/Text";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodMenuItemData } from "../../FoodMenuData";
import { isCustomisable } from "../isCustomisable";

interface WrapperProps {
  isLoading: boolean;
  hasImage: boolean;
  /** The dish is in the basket. */
  hasItems: boolean;
  disabled: boolean;
  children: ReactNode;
}

function Wrapper({ isLoading, hasImage, hasItems, disabled, children }: WrapperProps) {
  const isActive = hasItems && !disabled;
  return (
    <View style={[styles.place, hasImage && styles.overPicture, isActive && styles.raised]}>
      <View
        style={[
          styles.frame,
          hasItems && styles.withItems,
          isActive && styles.active,
          disabled && styles.disabled,
        ]}
      >
        {isLoading ? <Image source={ThemeManager.images.foodAddLoader(hasItems)} style={fill} /> : null}
        {children}
      </View>
    </View>
  );
}

export interface AddControlProps {
  item: FoodMenuItemData;
  /** In the basket. */
  quantity: number;
  /** One more or one less. Quick fingers may ask for the next before it has ended. */
  onChange: (change: 1 | -1) => Promise<unknown>;
}

/** Puts a dish into the basket, and from then on shows how many there are. */
export function AddControl({ item, quantity, onChange }: AddControlProps) {
  const [openChanges, setOpenChanges] = useState(0);
  // What is under way already counts, unless the dish opens a screen with its choices first.
  const [expected, setExpected] = useState(0);
  const shown = Math.max(0, quantity + expected);
  const change = (step: 1 | -1) => {
    const counted = isCustomisable(item) && (step > 0 || shown > 1) ? 0 : step;
    const count = (sign: 1 | -1) => {
      setOpenChanges((open) => open + sign);
      setExpected((units) => units + sign * counted);
    };
    count(1);
    const end = () => count(-1);
    onChange(step).then(end, end);
  };
  const draw = () => {
    if (shown > 0)
      return (
        <QuantitySelectorTicker
          quantity={shown}
          quantityMin={0}
          // What is sold out can only be taken off.
          quantityMax={item.isOos ? shown : (item.maxQty ?? undefined)}
          size={32}
          onSelectQuantity={(wanted) => change(wanted > shown ? 1 : -1)}
          style={styles.ticker}
          quantityTextStyle={styles.quantity}
        />
      );
    if (item.isOos) return <Text style={styles.soldOut}>{I18n.t("food_menu_item_sold_out")}</Text>;
    return (
      <Button
        title={I18n.t("food_add")}
        accessibilityLabel={`${I18n.t("food_add")}: ${item.name ?? ""}`}
        onPress={() => change(1)}
        style={styles.add}
        textStyle={styles.addText}
      />
    );
  };
  return (
    <Wrapper
      isLoading={openChanges > 0}
      hasImage={Boolean(item.image)}
      hasItems={shown > 0}
      disabled={Boolean(item.isOos)}
    >
      {draw()}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  place: { width: 100 },
  overPicture: { width: 108 },
  raised: ThemeManager.styles.shadow2(),
  frame: {
    height: 34,
    overflow: "hidden",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: "$whiteColor",
  },
  withItems: { backgroundColor: "$softBrandColor" },
  active: { borderWidth: 1, borderColor: "$accentColor" },
  disabled: { borderWidth: 1, borderColor: "$foodGreyProgress", backgroundColor: "$foodLightGray" },
  soldOut: { textAlign: "center", fontSize: 13, color: "$foodSlateGray" },
  ticker: { flex: 1 },
  quantity: { minWidth: 0, fontSize: 15, color: "$accentColor" },
  add: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 10,
  },
  addText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
