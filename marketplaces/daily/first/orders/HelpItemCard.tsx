/*
 * Draws the card for one item in a complaint or return form: the product, a button that takes it
 * out, a picker for the reason and whatever fields the caller adds. The card holds no state.
 * Choices and removals go up through the callbacks, and the caller shows their outcome by
 * rendering again with new props.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { About, Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { ReasonPicker } from "../../ReasonPicker";
import type { DailyOrderHelpItem, HelpReason, SkuEnricher } from "./DailyOrderData";
import { ProductLine } from "./ProductLine";
import { stepStyles } from "./stepStyles";

interface Props {
  item: DailyOrderHelpItem;
  skuEnricher: SkuEnricher;
  navigator: ScreenNavigator;
  reasons: readonly HelpReason[];
  /**
   * Missing until one is chosen. The caller has to hand back what `onChangeReason` gave it, or the
   * choice won't show.
   */
  reason?: HelpReason;
  onChangeReason: (reason: HelpReason) => void;
  /**
   * The card doesn't hide itself; the caller drops the item.
   */
  onRemove: () => void;
  /**
   * Drawn below the picker, within the same card.
   */
  children?: ReactNode;
}

/** An item that is complained about or sent back, and why. */
export function HelpItemCard(props: Props) {
  const { item, skuEnricher, navigator, reasons, reason, onChangeReason, onRemove, children } = props;
  const { sku, unitPrice } = item;
  // May be undefined for a SKU the map doesn't hold, hence the `?.` below. The title goes into the
  // remove button's label, "Remove Eggs 1" for instance, which tells the buttons of several cards
  // apart.
  const product = skuEnricher[sku];
  return (
    <View style={stepStyles.card}>
      <View style={stepStyles.row}>
        <ProductLine product={product} price={unitPrice} link={{ navigator, sku }} />
        <Touchable accessibilityLabel={`${I18n.t("remove")} ${product?.title ?? ""}`} onPress={onRemove}>
          <Image source={ThemeManager.icons.dailyClose()} style={styles.close} />
        </Touchable>
      </View>
      <About value={product?.title}>
        <ReasonPicker
          title={I18n.t("daily_select_issue")}
          placeholder={I18n.t("daily_select_reason")}
          reasons={reasons}
          chosen={reason}
          codeOf={({ reasonCode }) => reasonCode}
          nameOf={({ reasonName }) => reasonName}
          onChange={onChangeReason}
          dropDownIcon={ThemeManager.icons.dailyArrowGray}
        />
      </About>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ close: { width: 20, height: 20 } });
