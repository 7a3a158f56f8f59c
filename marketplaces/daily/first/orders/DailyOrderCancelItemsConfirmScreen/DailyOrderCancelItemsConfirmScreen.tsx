/*
 * Shows how a cancellation went: a status with its icon, the items that were cancelled, those that
 * were not, and a button to finish. Both lists arrive as props, and nothing is fetched or changed
 * here. The button and the back key share one way out, and the caller hears the result as the
 * screen goes away, not at the press.
 */
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../../src/kit/ScrollView";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { useBackKey } from "../../../../../src/navigation/useBackKey";
import { outcomeText } from "../../../../../src/orders/cancellationOutcome";
import type { OrderItemData } from "../../../../../src/orders/OrderItemData";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { GroceryButton, ScreenFooter } from "../../../ScreenFooter";
import { ProductLine } from "../ProductLine";
import { stepStyles } from "../stepStyles";

export interface DailyOrderCancelItemsConfirmScreenProps extends ScreenProps {
  itemsCancelled: readonly OrderItemData[];
  itemsNotCancelled: readonly OrderItemData[];
  /** Hears whether anything was cancelled, whichever way the customer leaves. */
  onCancelItems?: (isChanged: boolean) => void;
}

/** What could be cancelled, and what was packed already. */
export const DailyOrderCancelItemsConfirmScreen: ScreenComponent = (
  props: DailyOrderCancelItemsConfirmScreenProps,
) => {
  const { navigator, itemsCancelled, itemsNotCancelled, onCancelItems } = props;
  // One item cancelled out of three already counts as a change and gives true; none gives false.
  // As an effect event it reads the latest props, though the effect below never runs again for
  // them.
  const tell = useEffectEvent(() => onCancelItems?.(itemsCancelled.length > 0));
  // The empty dependency list ties the call to the unmount. With onCancelItems as a dependency, a
  // new callback from the caller would set off the cleanup while the screen is still open.
  useEffect(() => () => tell(), []);
  // Dismisses the whole modal instead of going one step back, where the list would still show the
  // items as they were before the cancellation.
  const close = () => void navigator.dismissModal();
  useBackKey(close);

  // Two empty lists don't count as success, hence the second condition: 2 cancelled and 0 left
  // over is true, 0 and 0 is false.
  const isAll = itemsNotCancelled.length === 0 && itemsCancelled.length > 0;
  const { dailySubscriptionSuccess, cancellationError } = ThemeManager.icons;
  const outcome = { cancelled: itemsCancelled, notCancelled: itemsNotCancelled };
  return (
    <ScreenView style={stepStyles.screen}>
      <ScrollView offsetHeader="none" style={stepStyles.screen} contentContainerStyle={stepStyles.content}>
        <View style={styles.status}>
          <Image source={(isAll ? dailySubscriptionSuccess : cancellationError)()} style={styles.icon} />
          <Text allowFontScaling style={styles.statusText}>
            {I18n.t(isAll ? "daily_items_cancelled" : outcomeText(outcome))}
          </Text>
        </View>
        <Items title={I18n.t("cancelled_items")} items={itemsCancelled} />
        <Items isError title={I18n.t("daily_not_cancelled_items")} items={itemsNotCancelled} />
      </ScrollView>
      <ScreenFooter>
        <GroceryButton title={I18n.t("common_done")} onPress={close} />
      </ScreenFooter>
    </ScreenView>
  );
};
// The swipe back is off for the same reason that the back key is taken over: it would lead to the
// step before.
DailyOrderCancelItemsConfirmScreen.options = () => ({
  popGesture: false,
  topBar: { title: { text: I18n.t("cancel_items_title") } },
});

interface ItemsProps {
  title: string;
  items: readonly OrderItemData[];
  isError?: boolean;
}

/**
 * An empty list leaves out its heading too. The index can serve as key because the lists are not
 * reordered or cut while they are shown.
 */
const Items = ({ title, items, isError }: ItemsProps) =>
  items.length === 0 ? null : (
    <>
      <View style={styles.heading}>
        {isError ? <Image source={ThemeManager.icons.cancellationError()} style={styles.mark} /> : null}
        <Text allowFontScaling accessibilityRole="header" style={stepStyles.title}>
          {title}
        </Text>
      </View>
      <View style={stepStyles.card}>
        {items.map((item, index) => (
          <View key={index} style={styles.item}>
            <ProductLine product={item} price={item.unitPrice} />
          </View>
        ))}
      </View>
    </>
  );

const styles = StyleSheet.create({
  status: { alignItems: "center", gap: 10, paddingVertical: 14 },
  icon: { width: 48, height: 48 },
  statusText: { fontSize: 17, fontWeight: "bold", textAlign: "center" },
  heading: { flexDirection: "row", alignItems: "center", gap: 8 },
  mark: { width: 18, height: 18 },
  item: { flexDirection: "row" },
});
