/*
 * Draws the strip that tells where an instant order goes and the bar whose button places it. What
 * that button does is decided at each render from the store's cart data, the default address and
 * the `cart` and `order` objects of the screen: the first condition that isn't met picks its title
 * and its press, and only when none is left can a press reach `order.order`. Sign-in, phone and
 * device go through `verify`, which starts over until nothing more is asked and then reloads the
 * cart. Title, announcement and Apple Pay take their sum from the same `dueOf`, so they can't
 * disagree.
 */
import { type ReactNode, useState } from "react";
import { Keyboard, View } from "react-native";
import { InitUtil } from "../../../../src/account/InitUtil";
import type { AddressData } from "../../../../src/address/AddressData";
import { FarAwayTooltip } from "../../../../src/address/FarAwayTooltip";
import { showGenericError } from "../../../../src/api/showGenericError";
import { useIsChanging } from "../../../../src/basket/useIsChanging";
import { getFormattedPrice } from "../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Image } from "../../../../src/kit/Image";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { Validation } from "../../../../src/kit/Validation";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useTotalAnnouncement } from "../../../../src/ordering/useTotalAnnouncement";
import { WhenOnline } from "../../../../src/ordering/WhenOnline";
import { ApplePay } from "../../../../src/payment/ApplePay";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { CustomerState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { dueOf } from "../credits";
import { instantBasket } from "../InstantCartService";
import { InstantDeliveryFeeTracker } from "../InstantDeliveryFeeTracker";
import { InstantETA } from "../InstantETA";
import type { InstantCart } from "./useInstantCart";
import type { useInstantOrder } from "./useInstantOrder";

/**
 * `cart` brings what isn't in the store's cart data, such as the typed `cvv`, the `cards` and
 * `config`. The cart data itself isn't passed: each component reads it from the store.
 */
interface Props {
  navigator: ScreenNavigator;
  cart: InstantCart;
  order: ReturnType<typeof useInstantOrder>;
  choosePayment: () => void;
  /** Says whether a tip that was just typed comes first. */
  settleTip: () => boolean;
}

/**
 * Undefined also when there are addresses but none is marked as default. The callers then treat
 * the customer as one without an address.
 */
const defaultOf = (addresses: readonly AddressData[]) =>
  addresses.find(({ defaultShipping }) => defaultShipping);
const useAddress = () => useAppSelector(({ address }) => defaultOf(address.addresses));

/** When the order comes, and the press that places it. */
export function BottomBar({ children, ...props }: Props & { children?: ReactNode }) {
  return (
    <View style={styles.bottom}>
      {children}
      <View style={styles.bar}>
        <InstantETA />
        <View style={styles.button}>
          <WhenOnline style={styles.corners}>
            <PlaceOrderButton {...props} />
          </WhenOnline>
        </View>
      </View>
    </View>
  );
}

/** Where the order goes, and what that costs. */
export function DeliveryStrip({ navigator }: Pick<Props, "navigator">) {
  // The fee tracker takes the place of the hint about a distant address, so at most one of the two
  // is shown above the address row.
  const feeTracker = useAppSelector(({ instantCart }) => instantCart.cartData.feeTracker);
  const address = useAddress();
  const opener = oneAtATime(navigator);
  const changeAddress = () => {
    Keyboard.dismiss();
    // Without a default address there is nothing to change, so the press goes through the same
    // required steps as ordering does.
    if (address) {
      void opener.showModal({
        screen: "zarn.AddressSelectScreen",
        passProps: { isGlobalAddressChange: true },
      });
    } else addAddress(navigator);
  };
  const { instantDeliverTo, instantArrowGrayLarge } = ThemeManager.icons;
  const place = joinWords([address?.streetAddress, address?.area]);
  return (
    <View style={styles.strip}>
      {feeTracker?.showOnCart ? (
        <InstantDeliveryFeeTracker />
      ) : address ? (
        <FarAwayTooltip selectedAddress={address} onPress={changeAddress} style={styles.farAway} />
      ) : null}
      <Touchable
        accessibilityLabel={undefined}
        onPress={changeAddress}
        style={[styles.address, !address && styles.missing]}
      >
        <Image source={instantDeliverTo()} style={styles.icon} />
        <Text numberOfLines={1} style={[styles.place, !address && styles.missingText]}>
          {address ? `${I18n.t("instant_deliver")} ${place}` : I18n.t("instant_add_delivery_address")}
        </Text>
        <Image source={instantArrowGrayLarge()} style={styles.icon} />
      </Touchable>
    </View>
  );
}

/** Sign-in comes first for who has none. */
const addAddress = (navigator: ScreenNavigator) =>
  InitUtil.handleRequiredInfo(
    navigator,
    () => undefined,
    () => undefined,
  );

/**
 * Asks for whatever the shop must know first, one thing after another. `onPassed` hears that nothing more is asked of
 * the customer and their address. Ends with the cart loaded anew.
 */
function verify(navigator: ScreenNavigator, cart: InstantCart, onPassed: () => void): void {
  const { config, loadData } = cart;
  Keyboard.dismiss();
  const reload = () => loadData(true);
  // Giving one thing may leave another missing, so the first callback starts `verify` over. The
  // second runs once nothing is left to ask, and only that path gets to the device and the reload.
  InitUtil.handleRequiredInfo(
    navigator,
    () => verify(navigator, cart, onPassed),
    () => {
      onPassed();
      // Read from the store when the callback runs: a sign-in on the way may have changed the cart
      // since this was pressed.
      const { verifyDevice } = appStore.getState()?.instantCart.cartData ?? {};
      // The device matters only where the cart asks for it. A `config` that hasn't loaded counts
      // as not verified, and then the reload waits for `onVerify`.
      if (!verifyDevice || config?.is_device_verified) return reload();
      void navigator.showModal({
        screen: "zarn.EmailVerificationScreen",
        passProps: { onVerify: reload },
        options: { bottomTabs: { visible: false, drawBehind: true } },
      });
    },
  );
}

function PlaceOrderButton({ navigator, cart, order, choosePayment, settleTip }: Props) {
  const data = useAppSelector(({ instantCart }) => instantCart.cartData);
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const address = useAddress();
  /** Of the address with which the customer has come past everything that is asked first. */
  const [passedId, setPassedId] = useState<AddressData["id"] | null>(null);
  const { paymentMethodCode, paymentToken, verifyDevice } = data;
  const { config, cvv, cards, askForCode } = cart;
  // Nobody knows yet what would be ordered, what for, and what would pay for it.
  const isChanging = useIsChanging(instantBasket);
  const due = dueOf(data);

  // Without a total nothing is handed over, as an amount worked out from a missing total would be
  // wrong.
  useTotalAnnouncement(data.orderTotal == null ? undefined : due);

  // Every plain button shows the basket's changes as loading, whatever its title is.
  const button = (title: string, onPress: () => void) => (
    <PrimaryButton title={title} onPress={onPress} isLoading={isChanging} style={styles.corners} />
  );
  // Comes before all other checks: while the outcome of an earlier order is open, the button can
  // only look that order up, not place a second one.
  if (order.stage === "open") return button(I18n.t("instant_check_order"), order.lookAgain);
  // Whom no code reaches may have been let through without.
  const isPhoneKnown =
    !address?.requiresPhoneVerification || address.isPhoneVerified || address.id === passedId;
  const isDeviceKnown = !verifyDevice || config?.is_device_verified;
  // `passedId` holds for one address. If the default changes from id 1 to id 2, an unverified
  // phone there is asked for again.
  if (!isSignedIn || !address || !isPhoneKnown || !isDeviceKnown) {
    const title = I18n.t(isSignedIn ? "instant_continue" : "instant_sign_in_to_order");
    // Takes the default address of that moment, not `address` from this render, which may be
    // missing or replaced by the time the steps are done.
    return button(title, () =>
      verify(navigator, cart, () => setPassedId(defaultOf(InitUtil.getAddresses())?.id)),
    );
  }
  // Nobody orders for a price that isn't known.
  if (typeof data.orderTotal !== "number") return button(I18n.t("retry"), () => cart.loadData(true));
  // `NO_PAYMENT` is enough only while nothing is due. With 0 due it passes, with 3 due the
  // customer must choose a method.
  if (!paymentMethodCode || (paymentMethodCode === PaymentMethods.NO_PAYMENT && due > 0)) {
    return button(I18n.t("instant_choose_payment"), choosePayment);
  }
  // With nothing due there is nothing to approve in the sheet, so the order then goes through the
  // plain button below.
  if (paymentMethodCode === PaymentMethods.APPLE_PAY && due > 0) {
    // The cart can change while the sheet is open. If 20 was approved and 30 is due by now, no
    // order is sent and the customer is told that the total changed.
    const pay = (applePayToken: string, approved: number) => {
      // The customer has agreed to this amount, and to no other.
      if (approved === dueOf(appStore.getState()?.instantCart.cartData ?? {})) order.order({ applePayToken });
      else showGenericError(I18n.t("instant_total_changed"));
    };
    return (
      <ApplePay
        invoice={{ total: due }}
        disabled={isChanging}
        borderRadius={10}
        isReady={() => !settleTip()}
        onPay={pay}
      />
    );
  }
  // Of a card that isn't on any list only the length of its code tells.
  const brand =
    cards.find(({ id }) => id === paymentToken)?.ccType ?? (cvv.length === 4 ? "AMEX" : undefined);
  // A code of the wrong length is as good as none. With a listed VISA, "1234" is checked against
  // VISA; with a card on no list, its four digits make it AMEX and it passes.
  const isCodeMissing =
    paymentMethodCode === PaymentMethods.CC && Validation.getCVVErrorFromType(cvv, brand) !== undefined;
  return button(I18n.t("instant_place_order", { price: getFormattedPrice(due, currency) }), () => {
    // A typed tip changes the total, so this press ends here. The customer orders with another
    // press, which shows the new price.
    if (settleTip()) return;
    // An empty code is left out of the order rather than sent as empty text.
    if (isCodeMissing) askForCode();
    else order.order({ cvv: cvv || undefined });
  });
}

/**
 * `bar` wraps because `button` needs at least 120 times the text scale: at a scale of 2 that is
 * 240, and where this doesn't fit beside the arrival time the button moves below it.
 */
const styles = StyleSheet.create({
  bottom: { backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow(0.12) },
  strip: { backgroundColor: "$whiteColor" },
  farAway: { marginHorizontal: "$edgeSpacing", marginTop: 8 },
  address: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderBottomColor: "$instantProductBoxBorderGray",
  },
  missing: { backgroundColor: "#FFF1F0" },
  missingText: { fontWeight: "bold", color: "$instantRedColor" },
  icon: { width: 18, height: 18 },
  place: { flex: 1, fontSize: 14, color: "$instantCTAColor" },
  bar: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 16,
    rowGap: 8,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
  },
  button: { flex: 1, minWidth: "120 * $textScale" },
  corners: { minHeight: 50, borderRadius: 10 },
});
