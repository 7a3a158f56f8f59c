/*
 * Shows an add button for a dish that is not in the basket, a ticker once it is, and a notice if
 * it is sold out and not in the basket. Taps go to useStepper, which hands each step to onChange
 * and gives back the count and whether it is busy. What is drawn follows that count, not the
 * quantity prop. Wrapper adds the frame and, while busy, a loader.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useStepper } from "../../../../src/basket/useStepper";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../src/kit/Text";
import { About } from "../../../../src/kit/Touchable";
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

/**
 * The loader is drawn before the children and so lies behind them, and the frame clips it to its
 * rounded corners. It blocks no taps.
 */
function Wrapper({ isLoading, hasImage, hasItems, disabled, children }: WrapperProps) {
  // A sold-out dish that is still in the basket gets neither the shadow nor the accent border.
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
  const { count, isBusy, add, take } = useStepper({
    quantity,
    // What is sold out can only be taken off.
    most: item.isOos ? 0 : (item.maxQty ?? undefined),
    // A dish with choices opens them first, unless the last one is taken off.
    isAhead: (wanted) => !isCustomisable(item) || wanted === 0,
    // The caller is given the step, 1 or -1, and not the wanted count. onEnd is passed for both
    // outcomes, so a failed change ends the step too; otherwise the stepper would not hear that it
    // is over.
    change: (_wanted, onEnd, step) => void onChange(step).then(onEnd, onEnd),
  });
  // The count is tested before the sold-out mark, so a dish that has sold out since can still be
  // taken out of the basket. Its ticker then has the count as its maximum: with 2 in the basket it
  // goes down to 1 but not up to 3. The ticker names the number it wants, which is turned into a
  // single step up or down.
  const draw = () => {
    if (count > 0)
      return (
        <About value={item.name}>
          <QuantitySelectorTicker
            quantity={count}
            quantityMin={0}
            quantityMax={item.isOos ? count : (item.maxQty ?? undefined)}
            size={32}
            onSelectQuantity={(wanted) => (wanted > count ? add() : take())}
            style={styles.ticker}
            quantityTextStyle={styles.quantity}
          />
        </About>
      );
    if (item.isOos) return <Text style={styles.soldOut}>{I18n.t("food_menu_item_sold_out")}</Text>;
    return (
      <Button
        title={I18n.t("food_add")}
        accessibilityLabel={`${I18n.t("food_add")}: ${item.name ?? ""}`}
        onPress={add}
        style={styles.add}
        textStyle={styles.addText}
      />
    );
  };
  return (
    <Wrapper
      isLoading={isBusy}
      hasImage={Boolean(item.image)}
      hasItems={count > 0}
      disabled={Boolean(item.isOos)}
    >
      {draw()}
    </Wrapper>
  );
}

/**
 * In the frame, disabled comes after withItems, so a sold-out dish in the basket is grey and not
 * in the brand's colour.
 */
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
