/*
 * Wraps the phone verification in a scrolling screen and decides what happens once a number is
 * proved. It picks the number to start with from the address or the store, and hands the rest of
 * its props on. When the verification reports success, the store, the keyboard, the modal and the
 * caller's callbacks are dealt with in that order.
 */
import { useContext } from "react";
import { Keyboard } from "react-native";
import { platform } from "../../../platform";
import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import { ScrollView } from "../../kit/ScrollView";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { CustomerActions } from "../CustomerActions";
import { PhoneVerification } from "../PhoneVerification";

export interface PhoneVerificationScreenProps extends ScreenProps {
  /** Its `phone` is to be proved; callers that hold only a number pass a record with that alone. */
  shippingAddress?: Pick<AddressData, "id" | "phone">;
  /** One of `OTPLocations`. */
  location?: string;
  /** Where the customer came from, for events. */
  previousContext?: string;
  description?: string;
  /** The screen closes itself afterwards; otherwise its caller does. */
  dismissOnVerify?: boolean;
  /** The customer's own number is added or changed. */
  isPrimaryPhoneUpdate?: boolean;
  /** There is none yet. */
  isNewPhoneNumber?: boolean;
  onVerify?: (phone: string) => void;
  onDone?: () => void;
  onSkip?: () => void;
}

export function PhoneVerificationScreen(props: PhoneVerificationScreenProps) {
  const { navigator, shippingAddress, isPrimaryPhoneUpdate, isNewPhoneNumber, dismissOnVerify } = props;
  const dispatch = useAppDispatch();
  const ownNumber = useAppSelector(({ customer }) => customer.primaryPhoneNumber);
  const isMoney = useContext(Marketplace.context).isMoney();
  const { Gradient } = platform.views;

  // The dismissal is awaited before the callbacks, so a caller can navigate on without the modal
  // still closing. A failed dismissal is swallowed, because the number is proved all the same and
  // the caller must hear of it.
  const finish = async (phone: string) => {
    if (isPrimaryPhoneUpdate) dispatch(CustomerActions.setPrimaryPhoneNumber(phone));
    Keyboard.dismiss();
    if (dismissOnVerify) await navigator.dismissModal().catch(() => undefined);
    props.onVerify?.(phone);
    props.onDone?.();
  };
  // The customer's own number is the start just for a change of it: there is nothing to show when
  // the first one is added, and elsewhere it would be the wrong number. An address with a
  // non-empty phone takes precedence, since the || below falls through to this value on an empty
  // one.
  const startNumber = isPrimaryPhoneUpdate && !isNewPhoneNumber ? ownNumber : "";
  return (
    <>
      {isMoney ? <Gradient colors={["#120B2E", "#241A5C"]} style={fill} /> : null}
      <ScrollView isKeyboardAware keyboardShouldPersistTaps="handled" style={isMoney && styles.clear}>
        <PhoneVerification
          navigator={navigator}
          phoneNumber={shippingAddress?.phone || startNumber}
          addressId={shippingAddress?.id}
          location={props.location}
          previousContext={props.previousContext}
          isPrimaryPhoneUpdate={isPrimaryPhoneUpdate}
          title={isNewPhoneNumber ? I18n.t("phone_add_title") : undefined}
          description={props.description}
          onVerify={finish}
          onSkip={props.onSkip}
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: "transparent" } });
