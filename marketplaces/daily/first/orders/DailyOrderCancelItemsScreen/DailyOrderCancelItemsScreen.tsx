/*
 * Lets the customer tick items of an order, give a reason for each and send the cancellation. The
 * list that can be cancelled is loaded by order number, while ticks and reasons live apart from
 * it, by item number. From both come the wishes, which go to cancelItems together with a check
 * that reads the order anew. The outcome goes on to the confirmation screen, which then also takes
 * over telling the caller; if the customer has left meanwhile, the caller is told from here.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { PreferenceDefault } from "../../../../../src/account/PreferenceDefault";
import { getDefaultApiError } from "../../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../../src/api/showGenericError";
import { useRecord } from "../../../../../src/api/useRecord";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { RadioRow } from "../../../../../src/kit/RadioRow";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../../src/kit/ScrollView";
import { Text } from "../../../../../src/kit/Text";
import { About } from "../../../../../src/kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { cancelItems } from "../../../../../src/orders/cancelItems";
import type { CancellationOutcome } from "../../../../../src/orders/cancellationOutcome";
import type { CancelReason } from "../../../../../src/orders/OrderData";
import { OrderService } from "../../../../../src/orders/OrderService";
import { ScreenState } from "../../../../../src/store/states";
import { OrderStatusValues } from "../../../../../src/store/statuses";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { present } from "../../../../../src/utils/present";
import { useIsHere } from "../../../../../src/utils/useIsHere";
import { ReasonPicker } from "../../../ReasonPicker";
import { GroceryButton, ScreenFooter } from "../../../ScreenFooter";
import type { DailyCancellableItem, DailyCancellableItems } from "../DailyOrderData";
import { ProductLine } from "../ProductLine";
import { stepStyles } from "../stepStyles";

export interface DailyOrderCancelItemsScreenProps extends ScreenProps {
  orderNumber: string;
  /** Hears whether anything was cancelled. */
  onCancelItems?: (isChanged: boolean) => void;
}

/** By the numbers of the ticked items; without a reason while none is chosen. */
type Selection = Readonly<Record<string, { selected: true; reason: CancelReason | "" }>>;

/**
 * One function for both uses, the list on the screen and the check after sending. Defined outside
 * the component, it stays the same from render to render.
 */
const readCancellable = OrderService.getCancellableItems<DailyCancellableItems>;

/** An equal item may have been cancelled before: one is gone only if it can't be cancelled any more. */
const areGoneFrom =
  (orderNumber: string) =>
  async (items: readonly DailyCancellableItem[]): Promise<boolean> => {
    // Both are read side by side, and if either fails the whole check fails instead of giving an
    // answer from half the facts.
    const [order, rest] = await Promise.all([
      OrderService.getDailyOrderDetails(orderNumber),
      readCancellable(orderNumber),
    ]);
    // Item numbers are compared as strings on both sides, so 7 and "7" match.
    const left = present(rest.data.items).map(({ itemNr }) => String(itemNr));
    // The cancelled groups name their items by sku, so the title has to be looked up in
    // skuEnricher before it can be compared with that of a ticked item.
    const gone = present(order.data.tabOverview)
      .filter(({ status }) => status === OrderStatusValues.CANCELLED)
      .flatMap((group) => present(group.items))
      .map(({ sku }) => order.data.skuEnricher?.[sku]?.title);
    // Say one milk was cancelled last week and a second, number 8, is asked for now. The title is
    // among the cancelled ones, but while 8 can still be cancelled the answer is false. An item
    // without a title can't be recognised and gives false as well.
    return items.every(
      ({ itemNr, title }) => title && gone.includes(title) && !left.includes(String(itemNr)),
    );
  };

/** The customer takes items off an order that is still being packed, and says why. */
export const DailyOrderCancelItemsScreen: ScreenComponent = (props: DailyOrderCancelItemsScreenProps) => {
  const { navigator, orderNumber, onCancelItems } = props;
  const { data, screenState, message, load: getCancellableItems } = useRecord(readCancellable, orderNumber);
  // Since the ticks are not part of the loaded data, they outlast a reload, such as the one after
  // the refund preference changes.
  const [selectedItemIds, setSelectedItemIds] = useState<Selection>({});
  const [isSending, setSending] = useState(false);
  // The state isSending changes only with the next render, so a second press before that would
  // still see false. The ref changes at once.
  const isSent = useRef(false);
  const isHere = useIsHere();

  const items = present(data?.items);
  // What has been packed since can no longer be ticked off.
  const chosen = items.flatMap((item) => {
    const selection = selectedItemIds[item.itemNr];
    return selection ? { item, reason: selection.reason } : [];
  });
  // Ticked items that still lack a reason are left out, which the next line uses to find gaps.
  const wishes = chosen.flatMap(({ item, reason }) => (reason ? { item, reasonCode: reason.code } : []));
  // With three ticked and two reasons given, 2 < 3 keeps the button disabled. The first condition
  // is for nothing ticked, where 0 < 0 would let it through.
  const hasEmptyField = chosen.length === 0 || wishes.length < chosen.length;

  // Picking a reason also ticks the item, because both are written as one entry.
  const onSelectReason = ({ itemNr }: DailyCancellableItem, reason: CancelReason | "") =>
    setSelectedItemIds((all) => ({ ...all, [itemNr]: { selected: true, reason } }));
  // A first press ticks the item with an empty reason. A second takes out the whole entry, so the
  // reason is forgotten and has to be chosen again after another tick.
  const onSelectItem = (item: DailyCancellableItem) => {
    if (!selectedItemIds[item.itemNr]) return onSelectReason(item, "");
    setSelectedItemIds(({ [item.itemNr]: _, ...others }) => others);
  };
  // Handing on onCancelItems makes the next screen responsible for the report, so it isn't called
  // here too.
  const showCancelledItemsConfirmation = ({ cancelled, notCancelled }: CancellationOutcome) =>
    void navigator.push({
      screen: "zarn.DailyOrderCancelItemsConfirmScreen",
      passProps: { itemsCancelled: cancelled, itemsNotCancelled: notCancelled, onCancelItems },
    });
  const handleConfirmCancelItems = async () => {
    if (isSent.current) return;
    isSent.current = true;
    setSending(true);
    try {
      // The wishes are those of the render in which the button was pressed, and the check is bound
      // to this order.
      const outcome = await cancelItems(wishes, areGoneFrom(orderNumber));
      // Once the customer is gone, a pushed screen would turn up somewhere else, and there would
      // be no confirmation to pass on the result.
      if (isHere()) showCancelledItemsConfirmation(outcome);
      else onCancelItems?.(outcome.cancelled.length > 0);
    } catch (failure) {
      // The ticks and reasons stay after a failure, so the customer can send them again.
      showGenericError(getDefaultApiError(failure));
    }
    // Reached after success and failure alike, since the catch above doesn't throw on; otherwise
    // the button would stay dead after an error.
    isSent.current = false;
    setSending(false);
  };
  return (
    <ScreenView style={stepStyles.screen}>
      <FeedbackView
        state={isSending ? ScreenState.RELOADING : screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void getCancellableItems() }}
        emptyView={{ type: "ITEMS", isVisible: items.length === 0 }}
      >
        {() => (
          <>
            <ScrollView
              offsetHeader="none"
              style={stepStyles.screen}
              contentContainerStyle={stepStyles.content}
            >
              <PreferenceDefault
                data={data?.refundPref}
                navigator={navigator}
                onChange={() => void getCancellableItems()}
              />
              <Text allowFontScaling accessibilityRole="header" style={stepStyles.title}>
                {I18n.t("daily_cancel_items")}
              </Text>
              <Text allowFontScaling style={stepStyles.text}>
                {I18n.t("cancel_order_items_title")}
              </Text>
              {items.map((item) => {
                // Missing means not ticked, while an entry with an empty reason means ticked but
                // undecided. The picker gets undefined for both.
                const selection = selectedItemIds[item.itemNr];
                return (
                  <View key={item.itemNr} style={stepStyles.card}>
                    <RadioRow
                      isMulti
                      isSelected={selection !== undefined}
                      mark={ThemeManager.icons[selection ? "radioChecked" : "radioUnchecked"]()}
                      onPress={() => onSelectItem(item)}
                    >
                      <ProductLine
                        product={{ imageKey: item.imageKey, title: item.title }}
                        price={item.unitPrice}
                      />
                    </RadioRow>
                    <About value={item.title}>
                      <ReasonPicker
                        title={I18n.t("daily_select_issue")}
                        placeholder={I18n.t("daily_select_reason")}
                        reasons={present(data?.reasons)}
                        chosen={selection?.reason || undefined}
                        codeOf={({ code }) => code}
                        nameOf={({ name }) => name}
                        onChange={(reason) => onSelectReason(item, reason)}
                        dropDownIcon={ThemeManager.icons.dailyArrowGray}
                      />
                    </About>
                  </View>
                );
              })}
            </ScrollView>
            <ScreenFooter>
              <GroceryButton
                title={I18n.t("submit")}
                disabled={hasEmptyField}
                onPress={() => void handleConfirmCancelItems()}
              />
            </ScreenFooter>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
DailyOrderCancelItemsScreen.options = () => ({ topBar: { title: { text: I18n.t("cancel_items_title") } } });
