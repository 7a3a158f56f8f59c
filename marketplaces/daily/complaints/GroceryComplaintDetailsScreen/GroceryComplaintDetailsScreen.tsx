/*
 * Collects a reason for each item of a complaint and hands the result to the step for words and
 * photos. Every ItemReason reports its choice into one map, and the list for the next step is
 * derived from that map on each render, so the two can't disagree. The way on opens once the list
 * is as long as `items`. Nothing is sent to the shop from here.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { present } from "../../../../src/utils/present";
import type { GroceryReason } from "../../checkout/GroceryCheckoutData";
import { GroceryModal } from "../../GroceryModalHeader";
import { ContinueButton } from "../../orders/ContinueButton";
import { stepStyles } from "../../orders/stepStyles";
import type { SelectedItem } from "../../orders/useSelectedItems";
import { wire } from "../../orders/wire";
import { ItemReason } from "./ItemReason";

export interface GroceryComplaintDetailsScreenProps extends ScreenProps {
  orderNr: string;
  /**
   * Their order must hold while the screen is open: reasons are kept by index, so a moved item
   * would take over another one's reason.
   */
  items: readonly SelectedItem[];
  complaintReasons?: readonly (GroceryReason | null)[] | null;
}

/** A complaint's second step: what is wrong with each item. */
export function GroceryComplaintDetailsScreen(props: GroceryComplaintDetailsScreenProps) {
  const { navigator, orderNr, items, complaintReasons } = props;
  /** By the items' places. */
  const [reasons, setReasons] = useState<Readonly<Record<number, GroceryReason>>>({});
  // Items without a reason drop out. With three items and reasons at 0 and 2 this holds two
  // entries, and 2 < 3 keeps the button disabled.
  const named = items.flatMap((item, index) => {
    const reason = reasons[index];
    return reason
      ? { itemNrs: wire.unitsOf(item, item.qtyCancelled), reasonCode: wire.reasonCode(reason) }
      : [];
  });
  // The next screen gets units and reason codes, not the items themselves, so titles and prices
  // end here.
  const goOn = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.GroceryComplaintImageUploadScreen",
      passProps: { orderNr, items: named },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  return (
    <GroceryModal
      navigator={navigator}
      headerTitle={I18n.t("grocery_complaint_reasons_title")}
      shouldRenderBackButton
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={stepStyles.content}>
        <Text allowFontScaling style={stepStyles.description}>
          {I18n.t("grocery_complaint_reasons_text")}
        </Text>
        {items.map((item, index) => (
          <ItemReason
            key={index}
            item={item}
            reasons={present(complaintReasons)}
            chosen={reasons[index]}
            onChange={(reason) => setReasons((all) => ({ ...all, [index]: reason }))}
          />
        ))}
      </ScrollView>
      <ContinueButton isGreyed disabled={named.length < items.length} onPress={goOn} />
    </GroceryModal>
  );
}
