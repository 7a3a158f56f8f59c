/*
 * Lets the customer tick items of one order, pick a reason and send the cancellation. useAPI
 * supplies the items and the reasons, while the ticks and the reason are local state, and the
 * button stays disabled until both are there. Sending goes through cancelItems, which is also
 * given a check that reads the order afresh. Full success dismisses the modal. Any other outcome
 * goes to the confirm screen, or into an error message if this screen is no longer visible, and
 * the list is then loaded again.
 */
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ChoiceRow } from "../ChoiceRow";
import { cancelItems } from "../cancelItems";
import { outcomeText } from "../cancellationOutcome";
import type { CancellableItems } from "../OrderData";
import { OrderItem } from "../OrderItem";
import { OrderService } from "../OrderService";

export interface OrderCancelItemsV2ScreenProps extends ScreenProps {
  orderNumber: string;
  /** Something was cancelled. */
  onCancelItems: () => void;
}

/** An equal item may have been cancelled before: one is gone only if it can't be cancelled any more. */
const areGoneFrom =
  (orderNumber: string) =>
  async (items: NonNullable<CancellableItems["items"]>): Promise<boolean> => {
    // The verdict needs both answers, so they are fetched side by side. If either request rejects,
    // the check rejects too and gives no verdict.
    const [order, rest] = await Promise.all([
      OrderService.getOrderDetails(orderNumber),
      OrderService.getCancellableItems(orderNumber),
    ]);
    const gone = present(order.data?.itemsCancelled).map(({ offerCode }) => offerCode);
    const left = present(rest.data?.items).map(({ itemNr }) => itemNr);
    // Say items 1 and 2 both have offerCode A, and 1 was cancelled earlier. Asked about 2, the
    // cancelled list does contain A, but 2 can still be cancelled, so the answer is false. The
    // offerCode alone would have said true. An item without an offerCode also makes it false, and
    // an empty list gives true, as every() does.
    return items.every(
      ({ itemNr, offerCode }) => offerCode && gone.includes(offerCode) && !left.includes(itemNr),
    );
  };

/** The customer takes items out of an order, and says why. */
export const OrderCancelItemsV2Screen: ScreenComponent = (props: OrderCancelItemsV2ScreenProps) => {
  const { navigator, orderNumber, onCancelItems } = props;
  // load serves twice: as the retry button of the error view, and to refresh the list after a
  // cancellation that was not complete.
  const [data, screenState, message, , load] = useAPI(
    OrderService.getCancellableItems<CancellableItems>,
    orderNumber,
  );
  // Holds item numbers, not item objects, so the ticks do not depend on object identity when the
  // list is loaded again.
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const [reason, setReason] = useState("");
  const [isSending, setSending] = useState(false);
  // A ref next to the state because setSending shows only after the next render. A second press
  // before that would still see isSending as false, whereas the ref changes at once.
  const isSent = useRef(false);
  const items = present(data?.items);
  const { refundPref } = data ?? {};
  // The preference comes either as plain text or as an object with a name. When there is none this
  // is undefined, and the refund line is left out.
  const refund = typeof refundPref === "string" ? refundPref : refundPref?.name;

  // Builds a new array each time, since React compares state by identity. With 1 and 2 chosen,
  // toggling 1 leaves 2, and toggling 3 gives 1, 2, 3.
  const toggle = (itemNr: string) =>
    setChosen(chosen.includes(itemNr) ? chosen.filter((one) => one !== itemNr) : [...chosen, itemNr]);
  const cancel = async () => {
    if (isSent.current) return;
    isSent.current = true;
    setSending(true);
    try {
      // Filtering the loaded items, not the ticks, keeps the order of the list and drops a ticked
      // number that the list no longer has. The one chosen reason is then sent with each item.
      const wanted = items.filter(({ itemNr }) => chosen.includes(itemNr));
      const outcome = await cancelItems(
        wanted.map((item) => ({ item, reasonCode: reason })),
        areGoneFrom(orderNumber),
      );
      // Comes before any navigation and also runs on partial success, so the opener hears of the
      // change whichever way the method goes on.
      if (outcome.cancelled.length > 0) onCancelItems();
      // Returns with isSent still set, so nothing more can be sent while the modal closes.
      if (outcome.notCancelled.length === 0) return void navigator.dismissModal();
      // The customer may have gone elsewhere while the request ran. The confirm screen is pushed
      // only if this one is still showing; otherwise the same outcome is told as a message.
      if (navigator.screenIsCurrentlyVisible()) {
        void navigator.push({ screen: "zarn.OrderCancelItemsConfirmScreen", passProps: outcome });
      } else showGenericError(I18n.t(outcomeText(outcome)));
      // Who comes back from there chooses among what is left.
      setChosen([]);
      // Not awaited, so the button is released without waiting for the list. The ticks are gone by
      // now, but the chosen reason stays.
      void load();
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    // Reached after a partial or refused cancellation and after a failure caught above, so that
    // the customer can try again.
    isSent.current = false;
    setSending(false);
  };

  const { checkbox2Checked, checkbox2Unchecked } = ThemeManager.icons;
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={{ message, buttonAction: load }}
        emptyView={{
          type: "ITEMS",
          isVisible: items.length === 0,
          title: I18n.t("cancel_items_too_late"),
          message: I18n.t("items_summary_message"),
        }}
      >
        {() => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <Text style={styles.number}>
                {I18n.t("order_id")} <Text style={styles.bold}>{orderNumber}</Text>
              </Text>
              <Text accessibilityRole="header" style={styles.title}>
                {I18n.t("cancel_items_question")}
              </Text>
              {items.map((item) => {
                // The row as a whole is the checkbox. The picture and aria-checked both follow
                // this one value, so what is seen and what is announced agree.
                const isChosen = chosen.includes(item.itemNr);
                return (
                  <Touchable
                    key={item.itemNr}
                    accessibilityLabel={undefined}
                    accessibilityRole="checkbox"
                    aria-checked={isChosen}
                    onPress={() => toggle(item.itemNr)}
                    style={styles.item}
                  >
                    <Image source={isChosen ? checkbox2Checked() : checkbox2Unchecked()} style={styles.box} />
                    <OrderItem item={item} isClickable={false} style={styles.product} />
                  </Touchable>
                );
              })}
              <Text accessibilityRole="header" style={styles.title}>
                {I18n.t("cancel_reason_question")}
              </Text>
              <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("cancel_reason_question")}>
                {present(data?.reasons).map(({ code, name }) => (
                  <ChoiceRow
                    key={code}
                    title={name}
                    isChosen={code === reason}
                    onPress={() => setReason(code)}
                  />
                ))}
              </View>
              {refund ? (
                <Text style={styles.refund}>
                  {I18n.t("refund_to")} <Text style={styles.bold}>{refund}</Text>
                </Text>
              ) : null}
            </ScrollView>
            <View style={styles.footer}>
              <PrimaryButton
                title={I18n.t("cancel_items_button", { count: chosen.length })}
                disabled={chosen.length === 0 || !reason}
                isLoading={isSending}
                onPress={cancel}
                style={styles.button}
              />
            </View>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
OrderCancelItemsV2Screen.options = () => ({ topBar: { title: { text: I18n.t("cancel_items_title") } } });

/**
 * In the footer, paddingBottom takes precedence over padding for that one edge, which leaves the
 * safe area plus 16 below the button.
 */
const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing" },
  number: { fontSize: 12 },
  bold: { fontSize: 12, fontWeight: "bold" },
  title: { marginTop: 16, marginBottom: 4, fontSize: 16, fontWeight: "bold" },
  item: { flexDirection: "row", alignItems: "center" },
  box: { width: 24, height: 24 },
  product: { flex: 1 },
  refund: { marginTop: 16, fontSize: 12, color: "$grayColor" },
  footer: {
    padding: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
  },
  button: { borderRadius: 8 },
});
