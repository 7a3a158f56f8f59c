/*
 * Shows the result of a cancellation: a status sentence with a button that dismisses the modal,
 * then the items that were cancelled, then those that were not. The whole outcome arrives in the
 * props, so nothing is loaded or sent from here. One row renderer serves both lists, and a list's
 * heading is drawn only when that list has entries.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { type CancellationOutcome, outcomeText } from "../cancellationOutcome";
import { OrderItem } from "../OrderItem";
import type { OrderItemData } from "../OrderItemData";

/**
 * The outcome's fields lie directly among the props, not under a key of their own. That is why the
 * pushing screen can pass an outcome as passProps as it is, and why props can go straight into
 * outcomeText.
 */
export type OrderCancelItemsConfirmScreenProps = ScreenProps & CancellationOutcome;

/** What could be cancelled, and what was too far on its way. */
export const OrderCancelItemsConfirmScreen: ScreenComponent = (props: OrderCancelItemsConfirmScreenProps) => {
  const { navigator, cancelled, notCancelled } = props;
  // The index is part of the key because two entries may carry the same offerCode. The two lists
  // are mapped into separate arrays, so equal keys in both do not clash.
  const draw = (item: OrderItemData, index: number) => (
    <OrderItem key={`${item.offerCode} ${index}`} item={item} isClickable={false} style={styles.item} />
  );
  return (
    <ScreenView>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Text style={styles.status}>{I18n.t(outcomeText(props))}</Text>
          <PrimaryButton
            title={I18n.t("common_done")}
            onPress={() => void navigator.dismissModal()}
            style={styles.button}
          />
        </View>
        {cancelled.length > 0 ? <Text style={styles.title}>{I18n.t("cancelled_items")}</Text> : null}
        {cancelled.map(draw)}
        {notCancelled.length > 0 ? (
          <View style={styles.row}>
            <Image source={ThemeManager.icons.cancellationError()} style={styles.icon} />
            <Text style={styles.title}>{I18n.t("not_cancelled_items")}</Text>
          </View>
        ) : null}
        {notCancelled.map(draw)}
      </ScrollView>
    </ScreenView>
  );
};
// A function, so the title is translated when the options are asked for and not when the module
// loads.
OrderCancelItemsConfirmScreen.options = () => ({
  topBar: { title: { text: I18n.t("cancel_items_title") } },
});

const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing" },
  card: { gap: 16, padding: 16, borderWidth: 1, borderColor: "$borderColor", borderRadius: 12 },
  status: { textAlign: "center", fontSize: 14, fontWeight: "bold" },
  item: { paddingHorizontal: 0 },
  button: { borderRadius: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 15, height: 15 },
  title: { marginVertical: 16, fontSize: 16, fontWeight: "bold" },
});
