/*
 * Gives code outside React access to the store, and checks that a customer is signed in, has an
 * address and has the phone an action needs. Control passes from `handleRequiredInfo` through
 * `checkDefaultAddressExist` and `handleAddressCases` to `handleAddress`, which either completes
 * or opens a phone screen. Each step hands the same `onComplete` and options on, and the screens
 * opened on the way continue the chain through callbacks in their props. When a step is abandoned
 * or fails, `onComplete` is simply not called, so callers can't count on hearing back.
 */
import { Alert } from "react-native";
import { type ActionCreatorsMapObject, bindActionCreators } from "redux";
import { GroceryCartActions } from "../../marketplaces/daily/GroceryCartActions";
import { FoodFavoritesActions } from "../../marketplaces/food/FoodFavoritesActions";
import { InstantCartActions } from "../../marketplaces/instant/cart/InstantCartActions";
import { platform } from "../../platform";
import { AddressActions } from "../address/AddressActions";
import type { AddressData } from "../address/AddressData";
import { getSelectedAddress } from "../address/getSelectedAddress";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { switchToZarn } from "../api/ResolutionControl";
import { showGenericError } from "../api/showGenericError";
import { CartActions } from "../cart/CartActions";
import { I18n } from "../i18n/I18n";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import * as requestContext from "../marketplace/requestContext";
import { WhoamiActions } from "../marketplace/whoami";
import { modalOptions } from "../navigation/modalOptions";
import type { OpenRequest, ScreenNavigator } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";
import { CustomerState, ScreenState } from "../store/states";
import { OTPLocations } from "../store/statuses";
import { customerStatusHandler } from "./customerStatusHandler";

/** Runs once nothing is missing: with true, or with nothing after a phone was verified. */
type Completion = (isReady?: true) => void;

/**
 * Passed unchanged from step to step, so what the caller asked for still holds after a detour over
 * the map.
 */
interface GateOptions {
  /** Ask for the customer's own phone number, not for that of the address. */
  checkPrimaryNumber?: boolean;
  /** Why the phone is asked for. */
  context?: string;
}

/** Lets the screen underneath settle before another covers it. */
const MODAL_DELAY = 800;

/**
 * The request is built now and shown later. No timer id is kept, so a modal once scheduled can't
 * be called off.
 */
function openLater(navigator: ScreenNavigator, request: OpenRequest): void {
  setTimeout(() => void navigator.showModal(request), MODAL_DELAY);
}

/**
 * Binds to the store present at the time of the call. Before a store is set the result is
 * undefined, and callers that use `?.` then do nothing.
 */
function bound<Actions extends ActionCreatorsMapObject>(actions: Actions): Actions | undefined {
  const store = appStore.get();
  return store && bindActionCreators<unknown, Actions>(actions, store.dispatch);
}

/**
 * Never rejects, so code that awaits it goes on even if the dismissal failed.
 */
const closeModals = (): Promise<unknown> => platform.navigation.dismissAllModals().catch(() => undefined);

/** The store for code without a screen, and the gate before actions that need a complete customer. */
export class InitUtil {
  /**
   * These are the `requestContext` functions themselves, offered here without any logic added.
   */
  static readonly getLatLng = requestContext.getLatLng;
  static readonly getInstantSavedLatLng = requestContext.getInstantSavedLatLng;
  static readonly getSavedPin = requestContext.getSavedPin;
  static readonly getSelectedAddressCode = requestContext.getSelectedAddressCode;
  static readonly getSelectedAddressKey = requestContext.getSelectedAddressKey;
  static readonly getSelectedUphoneCode = requestContext.getSelectedUphoneCode;
  static readonly hasAddressCode = requestContext.hasAddressCode;
  static readonly getWhoamiHeaders = requestContext.getWhoamiHeaders;
  static readonly getAbTestVariants = requestContext.getAbTestVariants;
  static readonly getAbTestConfigValues = requestContext.getAbTestConfigValues;

  /**
   * Functions rather than fields, because the store may not exist yet when the class is loaded.
   */
  static getAddressActions = () => bound(AddressActions);
  static getCartActions = () => bound(CartActions);
  static getInstantCartActions = () => bound(InstantCartActions);
  static getGroceryCartActions = () => bound(GroceryCartActions);
  static getFoodFavoritesActions = () => bound(FoodFavoritesActions);
  static getWhoamiActions = () => bound(WhoamiActions);

  static getAddressesStatus(): ScreenState | undefined {
    return appStore.getState()?.address.screenState;
  }

  /**
   * Also empty when there is no store or nothing was loaded, so an empty list alone doesn't prove
   * that the customer has no address. `checkDefaultAddressExist` looks at the status first for
   * that reason.
   */
  static getAddresses(): readonly AddressData[] {
    return appStore.getState()?.address.addresses ?? [];
  }

  /**
   * An empty string counts as no phone: `||` passes over it to the whoami answer, where `??` would
   * have stopped.
   */
  static getPrimaryPhone(): string | undefined {
    const state = appStore.getState();
    // A phone verified a moment ago is in the whoami answer first.
    return state?.customer.primaryPhoneNumber || state?.whoami.data?.customer?.primaryPhoneNumber;
  }

  /**
   * Sign-in, then a delivery address, then the phone. After a sign-in the caller's action starts over through
   * `retry`, because the cart and the prices may have changed with the customer.
   */
  static handleRequiredInfo(
    navigator: ScreenNavigator,
    retry: () => void,
    onComplete: Completion,
    options: GateOptions = {},
  ): void {
    // Any status but `SIGNED_IN` leads to the sign-in, and so does a store that isn't there yet.
    if (appStore.getState()?.customer.status === CustomerState.SIGNED_IN) {
      InitUtil.checkDefaultAddressExist(navigator, onComplete, options);
    } else {
      customerStatusHandler(navigator, retry, retry);
    }
  }

  /**
   * Uses the stored addresses only if their last load succeeded, otherwise requests them and
   * continues with the answer. A failed request shows an error and ends the chain there.
   */
  static checkDefaultAddressExist(
    navigator: ScreenNavigator,
    onComplete: Completion,
    options: GateOptions = {},
  ): void {
    const proceed = (addresses: readonly AddressData[]) =>
      InitUtil.handleAddressCases(navigator, addresses, onComplete, options);
    if (InitUtil.getAddressesStatus() === ScreenState.SUCCESS) {
      proceed(InitUtil.getAddresses());
    } else {
      InitUtil.getAddressActions()?.getAddresses("", proceed, (error) =>
        showGenericError(getDefaultApiError(error)),
      );
    }
  }

  /**
   * Keeps an empty list away from `handleAddress`, which reads the flags of a selected address.
   */
  static handleAddressCases(
    navigator: ScreenNavigator,
    addresses: readonly AddressData[],
    onComplete: Completion,
    options: GateOptions = {},
  ): void {
    if (addresses.length === 0) InitUtil.showMapScreen(navigator, onComplete, options);
    else InitUtil.handleAddress(navigator, addresses, onComplete, options);
  }

  /**
   * Decides on the phone. With `checkPrimaryNumber` only the customer's own number counts: a
   * missing one is asked for, and an existing one completes even if the address is unverified.
   * Without it, an address with `requiresPhoneVerification` true and `isPhoneVerified` false opens
   * the verification, and any other completes.
   */
  static handleAddress(
    navigator: ScreenNavigator,
    addresses: readonly AddressData[],
    onComplete: Completion,
    { checkPrimaryNumber, context }: GateOptions = {},
  ): void {
    const address = getSelectedAddress(addresses);
    if (checkPrimaryNumber && !InitUtil.getPrimaryPhone()) {
      InitUtil.showUpdatePrimaryPhone(navigator, onComplete, context);
    } else if (checkPrimaryNumber || !address.requiresPhoneVerification || address.isPhoneVerified) {
      onComplete(true);
    } else {
      InitUtil.showVerifyPhone(navigator, address, onComplete, context);
    }
  }

  /**
   * Opens the map at the saved pin, or with undefined coordinates if there is none.
   */
  static showMapScreen(navigator: ScreenNavigator, onComplete: Completion, options: GateOptions = {}): void {
    const pin = InitUtil.getSavedPin();
    openLater(navigator, {
      screen: "zarn.AddressMapScreen",
      passProps: {
        location: { latitude: pin?.lat, longitude: pin?.lng },
        // A new address doesn't end the gate. The list the map reports goes through the same phone
        // check as a stored one.
        onCreateAddress: (addresses) => InitUtil.handleAddress(navigator, addresses, onComplete, options),
      },
      options: modalOptions(),
    });
  }

  /**
   * Verifies the phone of the given address. The screen and its `location` are chosen when this is
   * called, whereas the callbacks ask `Marketplace` again when they run.
   */
  static showVerifyPhone(
    navigator: ScreenNavigator,
    shippingAddress: AddressData,
    onComplete: Completion,
    previousContext?: string,
  ): void {
    const isDaily = Marketplace.isDaily();
    const reloadAddresses = () => InitUtil.getAddressActions()?.getAddresses();
    openLater(navigator, {
      screen: isDaily ? "zarn.PhoneVerificationScreenWithoutCancel" : "zarn.PhoneVerificationScreen",
      passProps: {
        shippingAddress,
        previousContext,
        location: isDaily ? OTPLocations.DAILY_ADD_TO_CART : OTPLocations.PRE_CHECKOUT,
        // In the instant marketplace the modals close before the completion, so a modal opened by
        // `onComplete` isn't dismissed along with them. Elsewhere the completion runs first and
        // the closing comes last. The addresses are reloaded in both cases, since the stored list
        // was read before this verification.
        onVerify: async () => {
          if (Marketplace.isInstant()) await closeModals();
          onComplete();
          reloadAddresses();
          if (!Marketplace.isInstant()) await closeModals();
        },
        // Outside daily, skipping lets the action go on just as verifying does. In daily it asks
        // first: confirming closes the modals without completing, and cancelling leaves the phone
        // screen open.
        onSkip: () => {
          if (!Marketplace.isDaily()) {
            void closeModals();
            onComplete();
            return;
          }
          Alert.alert("", I18n.t("daily_otp_skip_message"), [
            { text: I18n.t("alert_cancel"), style: "cancel" },
            { text: I18n.t("alert_ok"), onPress: () => void closeModals() },
          ]);
        },
      },
    });
  }

  /**
   * Asks for the customer's own number, independent of any address.
   */
  static showUpdatePrimaryPhone(
    navigator: ScreenNavigator,
    onComplete: Completion,
    previousContext?: string,
  ): void {
    openLater(navigator, {
      screen: "zarn.PhoneVerificationScreen",
      passProps: {
        dismissOnVerify: true,
        isPrimaryPhoneUpdate: true,
        isNewPhoneNumber: true,
        previousContext,
        onVerify: () => {
          InitUtil.getAddressActions()?.getAddresses();
          // Completes only from the whoami callback, because `getPrimaryPhone` can find the new
          // number in that answer. Completing earlier could make a repeated check ask for the
          // phone again.
          InitUtil.getWhoamiActions()?.getWhoami(() => onComplete(true));
        },
      },
    });
  }

  /** After the delivery location changed: what is sold and at what price may differ. */
  static triggerCartAndCatalogReload(): void {
    // A marketplace without a `reload` dispatches nothing, but the two events go out regardless so
    // that open lists can refresh.
    const { reload } = Marketplace.shop;
    if (reload) appStore.dispatch(reload());
    EventEmitter.catalogReload();
    EventEmitter.restaurantReload();
  }

  /**
   * Shows the error with a button that only closes the alert. Outside zarn a second one offers to
   * switch there, and in zarn that offer would lead nowhere, so it is left out.
   */
  static defaultMapErrorAlert(error: unknown): void {
    const moveToZarn = {
      text: I18n.t("move_to_zarn"),
      style: "destructive" as const,
      onPress: () => void switchToZarn(),
    };
    Alert.alert("", getDefaultApiError(error), [
      { text: I18n.t("change_location") },
      ...(Marketplace.isZarn() ? [] : [moveToZarn]),
    ]);
  }
}
