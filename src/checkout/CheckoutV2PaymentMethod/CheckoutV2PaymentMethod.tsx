/*
 * Shows the session's payment methods, the chosen card with its plans, and the credits switch. The
 * component keeps no state: what is chosen comes from sessionData, and a press hands onEdit a
 * function that makes the request. Each choice of a method or a card, whether from a press, the
 * selection overlay or the form for a new card, ends in choose, which resets the typed code before
 * the request is handed over.
 */
import { View } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { isOwnAddress } from "../../api/ownHosts";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { type OfferedMethod, PaymentChooser } from "../../payment/PaymentChooser";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { ChosenCard } from "../../payment/SavedCards";
import { amountOf } from "../../utils/amountOf";
import { isExternalUrl } from "../../utils/isExternalUrl";
import { present } from "../../utils/present";
import { CheckoutService } from "../CheckoutService";
import type { CheckoutSessionData, SessionCard, SessionPaymentMethod } from "../CheckoutSessionData";
import { openActionLink } from "../openActionLink";
import type { EditSession } from "../SessionEdits";
import { savedCardOf } from "../savedCardOf";
import { styles as shared } from "../styles";
import { InstalmentPlans } from "./InstalmentPlans";

interface Props {
  navigator: ScreenNavigator;
  sessionData: CheckoutSessionData;
  cvv: string;
  /** Of the card that is chosen, unless another is named. */
  onUpdateCvv: (cvv: string, cardId?: string) => void;
  /**
   * Gets a function and not a running promise, so whoever owns the session decides when the
   * request starts.
   */
  onEdit: EditSession;
}

/** The ways to pay, and the card where one pays. */
export function CheckoutV2PaymentMethod({ navigator, sessionData, cvv, onUpdateCvv, onEdit }: Props) {
  const { useCredits = false, walletAmount, isCvvRequired } = sessionData;
  /** Those that pay this order may have been the last. */
  const hasCredits = amountOf(walletAmount) > 0;
  const methods = present(sessionData.paymentMethods);

  // The code defaults to "", so one typed for an earlier card isn't kept for the next. Just a card
  // that was entered a moment ago brings its own.
  const choose = (code: string, card?: Pick<SessionCard, "id" | "mask" | "ccMasked">, typed = "") => {
    onUpdateCvv(typed, card?.id);
    // An empty mask falls through to ccMasked, which "??" would not do: mask "" and ccMasked
    // "****1111" give "****1111". Without a card this is undefined, and spreading it adds no card
    // fields.
    const chosen = card && { cardToken: card.id, cardMask: card.mask || card.ccMasked };
    onEdit(() => CheckoutService.setPaymentMethod({ paymentMethodCode: code, ...chosen }));
    AnalyticsZAT.track("select_payment_method", { pym: code });
    Analytics.track("select_payment_method", { eventAction: "payment_select", eventLabel: code });
  };
  const addCard = () =>
    void navigator.showOverlay({
      screen: "zarn.CheckoutAddPaymentCardScreen",
      passProps: {
        // If no card comes back, the typed code is dropped too: the third argument is then
        // undefined, which choose turns into "". The method is still sent, without a card.
        onCreatCardSuccess: (card, typed) => choose(PaymentMethods.CC, card, card && typed),
      },
    });
  // The overlay gets all methods with their cards. Its way to a new card leads to the same form
  // that opens when none is saved.
  const changeCard = () =>
    void navigator.showOverlay({
      screen: "zarn.CheckoutCardsSelectScreen",
      passProps: {
        paymentMethods: methods,
        onSelectCard: (card) => choose(PaymentMethods.CC, card),
        onCreateNewCard: addCard,
      },
    });
  // A method other than the card is sent at once. For the card method without saved cards the form
  // opens and nothing is sent until it answers. Otherwise the default card is taken, or the first:
  // of cards 1 and 2 with 2 as the default, 2 is sent.
  const select = (code: string) => {
    const saved = present(methods.find((method) => method.code === code)?.cards);
    if (code !== PaymentMethods.CC) choose(code);
    else if (saved.length === 0) addCard();
    else choose(code, saved.find(({ isDefault }) => isDefault) ?? saved[0]);
  };
  // The new state is passed as the switch reports it; the section shows it once a new session
  // comes down through the props.
  const changeCredits = (isUsed: boolean) => {
    AnalyticsZAT.track("apply_credits", { value: walletAmount });
    onEdit(() => CheckoutService.setUseCredits({ useCredits: isUsed }));
  };
  /** The page of a bank or provider opens over the checkout. */
  const openLink = (link: string) => {
    // The web view is for external addresses on other hosts. An address of the app's own hosts
    // goes to openActionLink even when it counts as external, as do links that aren't external at
    // all.
    if (!isExternalUrl(link) || isOwnAddress(link)) openActionLink(navigator, link, "payment_section");
    else void navigator.showModal({ screen: "zarn.WebViewScreenWithCancel", passProps: { uri: link } });
  };

  // Turns a method of the session into what PaymentChooser draws. A status of "disabled" blocks
  // it, and "active" is read further down to find the chosen one.
  const offer = ({ code, name, message, status, cards }: SessionPaymentMethod): OfferedMethod => {
    // The server marks the card, so a default card that isn't selected doesn't count here.
    const card = present(cards).find((one) => one.isSelected);
    return {
      code,
      title: name,
      message: message ? (
        <HtmlView value={message} onLinkPress={openLink} stylesheet={{ p: shared.note }} />
      ) : undefined,
      isDisabled: status === "disabled",
      // Chosen by the server, the card itself may still be missing.
      isIncomplete: code === PaymentMethods.CC && card === undefined,
      // Methods other than the card have no details. Where the session requires no code, cvv is
      // passed as undefined and not as "", which tells "not needed" from "not typed yet".
      renderDetails: () =>
        code === PaymentMethods.CC && card ? (
          <>
            <ChosenCard
              card={savedCardOf(card)}
              cvv={isCvvRequired ? cvv : undefined}
              onChangeCvv={onUpdateCvv}
              onChange={changeCard}
            />
            <InstalmentPlans card={card} onEdit={onEdit} />
          </>
        ) : null,
    };
  };
  // Credits are offered while some are left or while they are in use. With walletAmount 0 and
  // useCredits true the switch stays, without the amount, so they can still be taken off; with 0
  // and false it is gone.
  return (
    <View style={shared.card}>
      <Text accessibilityRole="header" style={shared.title}>
        {I18n.t("checkout_payment_method")}
      </Text>
      <PaymentChooser
        methods={methods.map(offer)}
        chosen={methods.find(({ status }) => status === "active")?.code}
        onChoose={select}
        credits={
          hasCredits || useCredits
            ? {
                title: I18n.t("checkout_use_credits"),
                note: hasCredits ? <Price price={walletAmount} style={shared.note} /> : undefined,
                isUsed: useCredits,
                onChange: changeCredits,
              }
            : undefined
        }
      />
    </View>
  );
}
