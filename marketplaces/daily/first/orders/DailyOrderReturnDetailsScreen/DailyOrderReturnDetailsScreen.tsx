/*
 * Lets the customer finish a return: pick a refund preference and a pickup address, give a reason
 * for each item, then send it. The addresses are loaded when the screen opens, and the form shows
 * once they have arrived. RefundDetails and the item cards hold no choices themselves; they report
 * each change back to the state kept here. Submitting hands two steps to useHelpRequest, one that
 * files the return and one that looks up a return already filed, and both yield the same set of
 * fields.
 */
import { useEffect, useState } from "react";
import type { AddressData } from "../../../../../src/address/AddressData";
import { getOrderedAddresses } from "../../../../../src/address/getOrderedAddresses";
import { useAddressActions } from "../../../../../src/address/useAddressActions";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../../src/kit/ScrollView";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { ReturnsService } from "../../../../../src/returns/ReturnsService";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { ScreenState } from "../../../../../src/store/states";
import { present } from "../../../../../src/utils/present";
import { useIsHere } from "../../../../../src/utils/useIsHere";
import { GroceryButton, ScreenFooter } from "../../../ScreenFooter";
import type { DailyOrderHelpItem, HelpReason, SkuEnricher } from "../DailyOrderData";
import { findReturn } from "../findFiled";
import { HelpItemCard } from "../HelpItemCard";
import { getRefundPreferenceList, refundValueOf } from "../refundPreferences";
import { stepStyles } from "../stepStyles";
import { useHelpRequest } from "../useHelpRequest";
import { RefundDetails } from "./RefundDetails";

/**
 * The items to send back and what is needed to ask about them. The reasons may be null or hold
 * null entries, which are dropped before the cards get them. The payment method code decides both
 * which refund preferences are offered and which one is chosen at first.
 */
export interface DailyOrderReturnDetailsScreenProps extends ScreenProps {
  orderNumber: string;
  itemDetails: readonly DailyOrderHelpItem[];
  skuEnricher?: SkuEnricher | null;
  returnReasons?: readonly (HelpReason | null)[] | null;
  /** How the order was paid. */
  paymentMethodCode?: string;
}

/**
 * An item together with the reason picked for it. The reason stays undefined until the customer
 * chooses one, and the form can't be submitted while it is missing.
 */
interface Entry extends DailyOrderHelpItem {
  reason?: HelpReason;
}

/** The second step of a return: why each item goes back, from where, and where the money goes. */
export const DailyOrderReturnDetailsScreen: ScreenComponent = (props: DailyOrderReturnDetailsScreenProps) => {
  const { navigator, orderNumber, itemDetails, skuEnricher, returnReasons, paymentMethodCode } = props;
  const addressActions = useAddressActions();
  const message = useAppSelector(({ address }) => address.message);
  const isHere = useIsHere();
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.LOADING);
  // These are kept apart from the address store, so that a newly added address can be shown
  // without loading the list again.
  const [orderedAddresses, setOrderedAddresses] = useState<readonly AddressData[]>([]);
  const [returnAddress, setReturnAddress] = useState<AddressData>();
  // The prop only seeds this state. Reasons and removals live in the copy, so the list that the
  // previous screen passed is left as it was.
  const [items, setItems] = useState<readonly Entry[]>(itemDetails);
  // Only the value is kept, not the preference object, since the list of preferences is asked for
  // anew on each render and the chosen one is looked up in it by value.
  const [selectedRefundPreference, setRefundPreference] = useState(refundValueOf(paymentMethodCode));
  const { isSending, submit } = useHelpRequest(navigator);

  // Replaces the list on show, but an address that was already chosen stays chosen. With nothing
  // chosen, the first of the ordered list is taken; with an empty list that is undefined, and
  // RefundDetails then offers to add an address.
  const takeAddresses = (addresses: readonly AddressData[]) => {
    const ordered = getOrderedAddresses(addresses);
    setOrderedAddresses(ordered);
    setReturnAddress((chosen) => chosen ?? ordered[0]);
  };
  // Runs when the screen opens and again from the error view's button. The addresses are stored
  // before the state turns to SUCCESS, so the form doesn't appear without its preselected address.
  const loadAddressess = () => {
    setScreenState(ScreenState.LOADING);
    // The answer may come after the customer has left, so the state is changed only while the
    // screen is still here.
    const end = (state: ScreenState) => isHere() && setScreenState(state);
    addressActions.getAddresses(
      undefined,
      (addresses) => {
        takeAddresses(addresses);
        end(ScreenState.SUCCESS);
      },
      () => end(ScreenState.ERROR),
    );
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(loadAddressess, []);

  const refundPreferences = getRefundPreferenceList(paymentMethodCode);
  const refundPreference = refundPreferences.find(({ value }) => value === selectedRefundPreference);
  // Submitting needs at least one item, an address and a reason for every item. With two items of
  // which one has a reason, this is true and the button stays disabled. The empty list needs its
  // own test, because some() is false for it.
  const hasEmptyField = items.length === 0 || !returnAddress || items.some(({ reason }) => !reason);

  const removeItem = (itemNr: string) => {
    // Removing the last item leaves nothing to return, so the screen closes. The list still
    // becomes empty below, which keeps the button disabled while the screen goes away.
    if (items.length === 1) void navigator.pop();
    setItems((all) => all.filter((one) => one.itemNr !== itemNr));
  };
  const handleReturnSubmit = () => {
    // Both ways of finishing share these texts, so the result reads the same whether the return
    // was just filed or found afterwards.
    const filedScreen = {
      title: I18n.t("daily_return_submitted"),
      recordLabel: I18n.t("daily_return_id_label"),
    };
    return submit(
      async () => {
        // The optional chaining and the empty reason code satisfy the types: the button that leads
        // here is disabled until there is an address and every item has a reason.
        const { data } = await ReturnsService.dailyCreateReturns({
          addressCode: returnAddress?.addressCode,
          addressV: returnAddress?.addressVersion,
          refundTo: refundPreference?.backendValue,
          orderNr: orderNumber,
          returnItems: items.map(({ itemNr, reason }) => ({ itemNr, reasonCode: reason?.reasonCode ?? "" })),
        });
        // An answer without a number can't be shown as a filed return, so it counts as a failure.
        if (!data?.returnNr) throw new Error("The return has no number");
        const { returnNr, returnItems, pickupAddress, skuEnricher: products } = data;
        return {
          ...filedScreen,
          refundPreference,
          pickupAddress,
          skuEnricher: products,
          items: returnItems,
          recordNumber: returnNr,
        };
      },
      async () => {
        // Looks for a return of this order that matches the items on the form. Undefined means
        // that none with a number was found.
        const found = await findReturn(orderNumber, items);
        if (!found?.returnNr) return undefined;
        // The pickup address is the one chosen on the form here, whereas the direct answer brings
        // its own.
        return {
          ...filedScreen,
          refundPreference,
          pickupAddress: returnAddress,
          skuEnricher: found.skuEnricher,
          items: found.items,
          recordNumber: found.returnNr,
        };
      },
    );
  };
  // While the request is being sent the loading state takes precedence over the state of the
  // addresses, so the form can't be changed or submitted twice in the meantime.
  return (
    <ScreenView style={stepStyles.screen}>
      <FeedbackView
        state={isSending ? ScreenState.LOADING : screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: loadAddressess }}
      >
        {() => (
          <>
            <ScrollView
              offsetHeader="none"
              style={stepStyles.screen}
              contentContainerStyle={stepStyles.content}
            >
              <RefundDetails
                navigator={navigator}
                refundPreferences={refundPreferences}
                refundPreference={refundPreference}
                onChangePreference={({ value }) => setRefundPreference(value)}
                addresses={orderedAddresses}
                address={returnAddress}
                onChangeAddress={setReturnAddress}
                onAddAddress={(address) => takeAddresses([address])}
              />
              {items.map((item) => (
                <HelpItemCard
                  key={item.itemNr}
                  item={item}
                  skuEnricher={skuEnricher ?? {}}
                  navigator={navigator}
                  reasons={present(returnReasons)}
                  reason={item.reason}
                  onChangeReason={(reason) =>
                    setItems((all) =>
                      all.map((one) => (one.itemNr === item.itemNr ? { ...one, reason } : one)),
                    )
                  }
                  onRemove={() => removeItem(item.itemNr)}
                />
              ))}
            </ScrollView>
            <ScreenFooter>
              <GroceryButton
                title={I18n.t("submit")}
                disabled={hasEmptyField}
                onPress={() => void handleReturnSubmit()}
              />
            </ScreenFooter>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
// The title is translated when the options are asked for, not when the module is loaded.
DailyOrderReturnDetailsScreen.options = () => ({ topBar: { title: { text: I18n.t("daily_return") } } });
