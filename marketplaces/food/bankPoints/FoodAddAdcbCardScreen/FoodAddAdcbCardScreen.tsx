/*
 * Leads through the adding of a card in one sheet: the form, the bank's code, then the points. No
 * step counter is kept; the step follows from the state, where a verified card outranks the token,
 * and the token counts only beside the encrypted card it belongs to. The form hands up both of
 * these, the code step hands up the verified card, and that card goes on to the caller at once.
 */
import { useEffect, useRef, useState } from "react";
import { useNoScreenshots } from "../../../../src/device/useNoScreenshots";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import type { ScreenProps } from "../../../../src/navigation/screens";
import type { AdcbEncryptedCard } from "../../../../src/payment/encryptPaymentCard";
import type { FoodAdcbCard } from "../../FoodCheckoutService";
import { FoodAdcbOtp } from "../FoodAdcbOtp";
import { PointsHeader } from "../PointsHeader";
import { CardPoints } from "./CardPoints";
import { NewCardForm } from "./NewCardForm";

export interface FoodAddAdcbCardScreenProps extends ScreenProps {
  /** An RSA public key. */
  encryptionKey: string;
  /** Gets the card as soon as the customer has proved that it is their own. */
  onAdcbCardDetails: (card: FoodAdcbCard) => void;
  orderPaymentAmount?: number;
}

/** Adds a card whose loyalty points are to pay: its number, the bank's code, and what is on it. */
export function FoodAddAdcbCardScreen(props: FoodAddAdcbCardScreenProps) {
  const { navigator, encryptionKey, onAdcbCardDetails, orderPaymentAmount } = props;
  const sheet = useRef<OverlayHandle>(null);
  // A ref and not state: an answer may arrive after the closing, and the callback must read the
  // value of that moment rather than that of its render.
  const isOpen = useRef(true);
  const [encryptedCard, setEncryptedCard] = useState<AdcbEncryptedCard>();
  const [token, setToken] = useState<string>();
  const [card, setCard] = useState<FoodAdcbCard>();
  useNoScreenshots();
  useEffect(() => {
    // Set again on each mount, since React may run an effect's cleanup and then the effect anew
    // with the same ref. Left at false, it would make keepCard drop a verified card.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const close = () => {
    // Falls before the sheet starts to close, so that an answer during the closing is ignored too.
    isOpen.current = false;
    sheet.current?.close();
  };
  const keepCard = (verified: FoodAdcbCard) => {
    // Who has left meanwhile goes on with the card of before.
    if (!isOpen.current) return;
    setCard(verified);
    onAdcbCardDetails(verified);
  };
  const renderStep = () => {
    if (card) return <CardPoints card={card} orderPaymentAmount={orderPaymentAmount} onDone={close} />;
    if (!token || !encryptedCard) {
      return (
        <NewCardForm
          encryptionKey={encryptionKey}
          setEncryptedCardDetails={setEncryptedCard}
          onToken={setToken}
        />
      );
    }
    return <FoodAdcbOtp encryptedCardDetails={encryptedCard} secretCode={token} onSuccessfulOtp={keepCard} />;
  };
  // Cancel loses its handler once there is a card: the caller has it by then, and the button
  // beneath the points closes the sheet.
  return (
    <Overlay
      scrollsItself
      ref={sheet}
      navigator={navigator}
      animationArbitraryHeight={400}
      canBeClosed={false}
      hideCloseButton
      shouldHandleKeyboard
      accessibilityLabel={I18n.t("food_adcb_touchpoints")}
    >
      {() => (
        <>
          <PointsHeader onCancel={card ? undefined : close} />
          {renderStep()}
        </>
      )}
    </Overlay>
  );
}
