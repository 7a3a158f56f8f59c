/*
 * Draws one product of a return form: a row to tick with picture, title and price, and a button
 * for the reason beneath it. It holds no state of its own. Ticks and reasons come in as props and
 * both presses go out through callbacks, so the choices belong to whoever renders the list.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { InstantItemPicture } from "../../cart/InstantItemPicture";
import type { InstantReturnableItemData, InstantReturnReason } from "../InstantOrderHelpPageData";

interface Props {
  item?: InstantReturnableItemData;
  /** Its place in the list, and how long that is. */
  index: number;
  length: number;
  isSelected: boolean;
  /**
   * Undefined until a reason is given; the button then asks for one instead of showing its title.
   */
  selectedReason?: InstantReturnReason;
  onPressItem: () => void;
  onPressReason: () => void;
}

/** A product that can go back, and why it does. */
export function InstantReturnableItem(props: Props) {
  const { item, index, length, isSelected, selectedReason, onPressItem, onPressReason } = props;
  // A missing item or one without fields draws nothing. The check has to come before the fields
  // are read below.
  if (!item || Object.keys(item).length === 0) return null;
  // The rule only separates products, so the last goes without: with a length of 3, those at index
  // 0 and 1 have it. The reason can be pressed whether or not the product is ticked.
  return (
    <View style={[styles.item, index < length - 1 && styles.ruled]}>
      <RadioRow
        isMulti
        isMarkLast
        isSelected={isSelected}
        onPress={onPressItem}
        icon={<InstantItemPicture imageKey={item.image_key} size={80} isUpright />}
        title={item.title}
        titleStyle={styles.title}
        note={<Price price={item.paid_price} style={styles.price} currencyStyle={styles.currency} />}
      />
      <Button
        title={selectedReason?.title || I18n.t("select_reason")}
        onPress={onPressReason}
        renderAfter={() => <Image source={ThemeManager.icons.instantArrowDownGray()} style={styles.arrow} />}
        style={styles.reason}
        textStyle={[styles.reasonText, selectedReason ? styles.chosen : null]}
      />
    </View>
  );
}

/**
 * The reason button is as wide as the screen less 32, so 358 on a screen 390 wide. Once there is a
 * reason, chosen follows reasonText in the style list and replaces its colour.
 */
const styles = StyleSheet.create({
  item: { gap: 12, paddingVertical: 16 },
  ruled: { borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  title: { fontSize: 15, fontWeight: "normal" },
  price: { fontSize: 14, fontWeight: "bold", color: "$instantCTAColor" },
  currency: { fontWeight: "normal" },
  reason: {
    flexDirection: "row",
    width: "$screenWidth - 32",
    minHeight: 42,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    backgroundColor: "$borderColor",
  },
  reasonText: { fontSize: 14, color: "$steelColor" },
  chosen: { color: "$instantCTAColor", ...ThemeManager.styles.semiboldTextStyle() },
  arrow: { width: 14, height: 14, marginStart: 6 },
});
