/*
 * Shows what a new address or delivery day would do to an order, and sends the change once the
 * customer confirms it. The same body is drawn either in a sheet or as a whole page with its own
 * header, and both are reserved for a signed-in customer. The body first loads a preview, then the
 * button sends the change, tells the opener how it went and leaves. A wish for sign-in interrupts
 * that path: the screen stays and the button can be pressed again. While the change is on its way,
 * the ways out are closed.
 */
import { type ReactNode, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { OfCustomer } from "../../account/OfCustomer";
import { SheetOfCustomer } from "../../account/SheetOfCustomer";
import { OrderAddress } from "../../address/OrderAddress";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { isSignInWanted } from "../../api/isSignInWanted";
import { untilAnswered } from "../../api/untilAnswered";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useNoWayBack } from "../../navigation/useNoWayBack";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { hasMembers } from "../../utils/hasMembers";
import { present } from "../../utils/present";
import type { OrderUpdateDetailsData } from "../OrderData";
import { OrderPicture } from "../OrderPicture";
import { OrderService } from "../OrderService";
import { styles } from "./styles";

export interface OrderConfirmChangesScreenProps extends ScreenProps {
  /**
   * Picks the pair of requests, for preview and for sending, as well as the texts and the
   * analytics event. Anything but "address" is handled as a date.
   */
  updateType: "address" | "date";
  orderNumber: string;
  /**
   * Sent with the confirmed address change. The preview doesn't use it but asks with
   * newAddressKey, so an opener that changes an address has to pass both.
   */
  newAddressId?: string | number;
  newAddressKey?: string;
  /**
   * Used by both the preview and the change of day, and reported to analytics.
   */
  newDate?: string;
  /**
   * Chooses the sheet instead of the page, and with it how the screen is left: the sheet closes
   * itself, the page is dismissed as a modal.
   */
  isOverlay?: boolean;
  /** Of the whole screen. */
  title?: string;
  /**
   * Called once the server has taken the change, just before the screen leaves. It gets no new
   * order, so an opener that shows one has to load it again.
   */
  onUpdate?: () => void;
  /** Told why, where an address was refused. */
  onFailure?: (message?: string) => void;
}

/** What a new address or day changes about an order. Nothing changes before the customer says so. */
export const OrderConfirmChangesScreen: ScreenComponent = (props: OrderConfirmChangesScreenProps) => {
  const { navigator, title, isOverlay } = props;
  // Creating the element runs nothing yet. Changes mounts, and asks for its preview, when one of
  // the two wrappers renders it, so a guest who gets renderGuest instead causes no request.
  const changes = <Changes {...props} />;
  if (isOverlay) return <SheetOfCustomer navigator={navigator}>{changes}</SheetOfCustomer>;
  return (
    <OfCustomer
      navigator={navigator}
      renderGuest={(signIn) => (
        <Page navigator={navigator} title={title}>
          <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />
        </Page>
      )}
    >
      {changes}
    </OfCustomer>
  );
};
// Page draws its own header with a back button, so the navigator's bar is hidden and takes no
// height.
OrderConfirmChangesScreen.options = () => ({
  topBar: { visible: false, height: 0 },
  bottomTabs: { visible: false, drawBehind: true },
});

interface PageProps extends Pick<OrderConfirmChangesScreenProps, "navigator" | "title"> {
  /**
   * Disables the back button while a change is being sent.
   */
  isHeld?: boolean;
  children: ReactNode;
}

/**
 * The frame shared by the guest's view and the real content, so that both have the same header and
 * way back. The screen's top padding comes from its style, as offsetHeader is "none".
 */
const Page = ({ navigator, title, isHeld, children }: PageProps) => (
  <ScreenView offsetHeader="none" style={styles.screen}>
    <View style={styles.header}>
      <Touchable accessibilityLabel={I18n.t("back")} disabled={isHeld} onPress={() => void navigator.pop()}>
        <Image source={ThemeManager.icons.back()} style={styles.back} />
      </Touchable>
      <Text accessibilityRole="header" style={styles.headerTitle}>
        {title}
      </Text>
    </View>
    {children}
  </ScreenView>
);

/**
 * Holds the whole course from preview to confirmation. It is a component of its own so that its
 * hooks run inside the customer wrapper, not in the screen around it.
 */
function Changes(props: OrderConfirmChangesScreenProps) {
  const { navigator, updateType, orderNumber, newAddressId = "", newAddressKey = "", newDate = "" } = props;
  const isAddress = updateType === "address";
  const { sheet, close } = useSheet();
  // The preview is read with the request that fits updateType. The last member, load, repeats it:
  // the error view uses it for another try, and the address block after a phone number was
  // verified, since the order shown would otherwise still have the old state.
  const [order, screenState, message, , load] = useAPI<OrderUpdateDetailsData, undefined>(
    () =>
      isAddress
        ? OrderService.getAddressUpdateDetails(orderNumber, newAddressKey)
        : OrderService.getDeliveryDateUpdateDetails(orderNumber, newDate),
    undefined,
  );
  // Until the preview is there, order is undefined and the groups come out as an empty list, so
  // the sum below starts from 0 and doesn't fail.
  const groups = present(order?.itemGroups);
  // Counts the entries over all groups, not pieces: groups with 2 and 1 items give 3. The heading
  // shows this number, and analytics gets it too.
  const count = groups.reduce((sum, { items }) => sum + present(items).length, 0);
  // A ref changes at once, while isSending has its new value only after the next render. A second
  // press before that render would still see the old state, so the ref guards the request and the
  // state drives what is drawn.
  const isSent = useRef(false);
  const [isSending, setSending] = useState(false);
  useNoWayBack(isSending);

  // Closes whichever form was opened. The page's back button pops instead, while this dismisses
  // the whole modal.
  const leave = () => (props.isOverlay ? close() : void navigator.dismissModal());
  // Sends the change at most once at a time. Success and refusal both end in leave; a wanted
  // sign-in returns before it.
  const confirm = async () => {
    // Two fingers press once.
    if (isSent.current) return;
    isSent.current = true;
    setSending(true);
    // Tracked before the request, so it counts attempts, not successes. Confirming again after a
    // sign-in is tracked again.
    if (isAddress) AnalyticsZAT.track("update_address_submit", { rn: count });
    else AnalyticsZAT.track("reschedule_order_submit", { rn: count, nd: newDate });
    try {
      // The answer is awaited but not read; all that matters here is whether the call succeeds or
      // throws.
      await untilAnswered<unknown>(() =>
        isAddress
          ? OrderService.updateOrderAddress(orderNumber, newAddressId)
          : OrderService.rescheduleDelivery(orderNumber, newDate),
      );
      props.onUpdate?.();
    } catch (failure) {
      // Neither callback is told, because nothing was decided about the change. The preview stays
      // on screen.
      if (isSignInWanted(failure)) {
        // Who does so can confirm then.
        isSent.current = false;
        // Returning here skips leave. Resetting the state also frees the back button and lets the
        // sheet be closed again.
        return setSending(false);
      }
      // An address can be refused for a reason worth telling, so its message is passed on. A
      // refused day is reported without one.
      if (isAddress) props.onFailure?.(getDefaultApiError(failure));
      else props.onFailure?.();
    }
    // isSent and isSending are left as they are, so the button stays blocked while the screen is
    // on its way out.
    leave();
  };

  // A function and not an element, because Overlay takes it as a render function while the page
  // calls it directly. While sending, the state is RELOADING whatever the preview's own state is.
  const content = () => (
    <FeedbackView
      state={isSending ? ScreenState.RELOADING : screenState}
      offsetHeader="none"
      errorView={{ message, buttonAction: load }}
    >
      {() => (
        <>
          <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
            {hasMembers(order?.shippingAddress) ? (
              <OrderAddress
                navigator={navigator}
                title={I18n.t("updated_delivery_address")}
                shippingAddress={order.shippingAddress}
                onVerifyPhone={load}
                style={styles.address}
              />
            ) : null}
            <Text accessibilityRole="header" style={styles.title}>
              {I18n.t("affected_items", { count })}
            </Text>
            {groups.map((group, index) => (
              <View key={group.text ?? index}>
                <Text style={styles.group}>{group.text}</Text>
                {group.subText ? <Text style={styles.note}>{group.subText}</Text> : null}
                <ScrollView
                  horizontal
                  showsHorizontalScrollIndicator={false}
                  contentContainerStyle={styles.row}
                >
                  {present(group.items).map((item, place) => (
                    <View key={`${item.offerCode} ${place}`} style={styles.item}>
                      <OrderPicture item={item} />
                      <View style={styles.texts}>
                        <Text numberOfLines={1} style={styles.note}>
                          {item.brand}
                        </Text>
                        <Text numberOfLines={2} style={styles.name}>
                          {item.title}
                        </Text>
                      </View>
                    </View>
                  ))}
                </ScrollView>
              </View>
            ))}
          </ScrollView>
          <Text style={styles.disclaimer}>
            {I18n.t(isAddress ? "update_address_disclaimer" : "reschedule_delivery_disclaimer")}
          </Text>
          <PrimaryButton
            title={I18n.t(isAddress ? "update_address" : "confirm_address").toUpperCase()}
            isLoading={isSending}
            onPress={confirm}
            style={styles.button}
          />
        </>
      )}
    </FeedbackView>
  );

  // Comes after all hooks, so that their order is the same for both forms.
  if (!props.isOverlay) {
    return (
      <Page navigator={navigator} title={props.title} isHeld={isSending}>
        {content()}
      </Page>
    );
  }
  // The list inside stretches by flex and so needs a container with a definite height. An error
  // gets 600, and loading or content 500.
  const height = screenState === ScreenState.ERROR ? 600 : 500;
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      canBeClosed={!isSending}
      accessibilityLabel={I18n.t("reschedule_title")}
      animationArbitraryHeight={200}
      contentContainerStyle={{ height }}
    >
      {content}
    </Overlay>
  );
}
