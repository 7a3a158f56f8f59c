/*
 * Draws one row that either names the plan in the cart with its price or offers to add one, from
 * the lowest price among the offer's plans. Adding opens a modal that gets the plans and a
 * callback; the choice made there travels back through that callback to the owner. The tag itself
 * stores nothing.
 */
import { View } from "react-native";
import { getFormattedPrice } from "../../../i18n/getFormattedPrice";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Image } from "../../../kit/Image";
import { Price } from "../../../kit/Price";
import { Text } from "../../../kit/Text";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { OrderItemData } from "../../../orders/OrderItemData";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { hasMembers } from "../../../utils/hasMembers";
import type { Attachments, SelectedAttachments } from "../../ProductDetailData";
import { lowestPriceOf } from "../DigitalAttach/plans";

export interface DigitalAttachTagProps {
  /** The plans of the product, by offer. */
  productAttachments?: Attachments;
  offerCode?: string;
  currencyName?: string;
  /** The plan that the cart holds already. */
  cartAttachments?: OrderItemData["attachments"] | null;
  /**
   * Called with the selection when the modal applies one.
   */
  onApplyAttachments?: (selected: SelectedAttachments) => void;
  /**
   * Called at the press, before the modal is asked for and whatever is chosen there later.
   */
  onAddPlanPress?: () => void;
  navigator: ScreenNavigator;
}

/** The plan that goes with a product, or the way to add one. */
export function DigitalAttachTag(props: DigitalAttachTagProps) {
  const { productAttachments, offerCode = "", currencyName = "", cartAttachments, navigator } = props;
  const groups = productAttachments?.[offerCode] ?? [];
  // A plan in the cart takes precedence: it is shown even where the product offers plans, and also
  // where it offers none.
  const hasPlan = hasMembers(cartAttachments);
  // Past this line there is a plan to name or at least one group to offer, so the lowest price is
  // never asked of an empty list of groups.
  if (!hasPlan && groups.length === 0) return null;

  // The owner hears of the press first, then the modal opens with the same attachments and offer
  // code that this row was drawn from.
  const addPlan = () => {
    props.onAddPlanPress?.();
    void navigator.showModal({
      screen: "zarn.DigitalAttachScreen",
      passProps: {
        attachments: productAttachments,
        offerCode,
        // Wrapped so that the modal gets a function to call even when the owner passed none; the
        // selection then goes nowhere.
        onApplyAttachments: (selected: SelectedAttachments) => props.onApplyAttachments?.(selected),
      },
    });
  };
  // For plans at 59 and 99 the offer reads "from 59", formatted with the currency's name. The plan
  // in the cart shows its own unitPrice instead.
  return (
    <View style={styles.row}>
      <Image source={ThemeManager.icons.zarnCare()} style={styles.icon} />
      {hasPlan ? (
        <>
          <Text allowFontScaling style={styles.title}>
            {cartAttachments.title}
          </Text>
          <Price price={cartAttachments.unitPrice} />
        </>
      ) : (
        <>
          <Text allowFontScaling style={styles.text}>
            {I18n.t("digital_attach_add_plan_from", {
              price: getFormattedPrice(lowestPriceOf(groups), currencyName),
            })}
          </Text>
          <Button
            title={I18n.t("digital_attach_add_plan")}
            onPress={addPlan}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        </>
      )}
    </View>
  );
}

/**
 * The row may wrap, and the text's basis grows with the text scale: at scale 1 it asks for 110, at
 * 1.5 for 165. Large text thus pushes the button to the next line instead of being squeezed, and
 * the automatic start margin keeps the button at the far end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 8,
    marginTop: 10,
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: "$borderColor",
    backgroundColor: "$lightOrangeColor",
  },
  icon: { width: 18, height: 18 },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: "110 * $textScale", fontSize: 12 },
  title: { flex: 1, fontSize: 12, fontWeight: "bold" },
  button: {
    minWidth: 0,
    marginStart: "auto",
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: "$accentColor",
  },
  buttonText: { fontSize: 12, fontWeight: "bold", color: "$accentColor" },
});
