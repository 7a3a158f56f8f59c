/*
 * Lets a customer pick a saved card, a new card or Apple Pay for the membership and hands that
 * pick to the subscription button. The saved cards and the page's texts are loaded together, and a
 * default is worked out from the cards. What the customer picks is kept in state along with the
 * contents it was made on, and it replaces the default for as long as those contents stay current.
 * The card list and the card form both report back through one function, so the card, its code and
 * the list change together. When the button reports an end, the modal is closed and the opener is
 * told.
 */
import { useState } from "react";
import { Platform, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { getSelectedPaymentCard } from "../../payment/getSelectedPaymentCard";
import { PaymentChooser } from "../../payment/PaymentChooser";
import { PaymentMethods } from "../../payment/PaymentMethods";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { hasMembers } from "../../utils/hasMembers";
import { toSentenceCase } from "../../utils/toSentenceCase";
import { useIsHere } from "../../utils/useIsHere";
import { useLatest } from "../../utils/useLatest";
import { loadCards } from "../loadCards";
import { OfMember } from "../OfMember";
import { RatioImage } from "../RatioImage";
import { ReferralRow } from "../ReferralRow";
import { ScreenHeader } from "../ScreenHeader";
import { StickyFooter } from "../StickyFooter";
import { loadPage, useOffers } from "../usePage";
import { openCardForm, VIPPaymentCardSelect } from "../VIPPaymentCardSelect";
import { VIPSubscriptionButton } from "../VIPSubscriptionButton";

type OnEnd = (title?: string, subTitle?: string) => void;

export interface VIPPaymentScreenProps extends ScreenProps {
  planCode?: string;
  isTrialValid?: boolean;
  /** Changes how a running membership is paid. */
  isUpdatePayment?: boolean;
  /**
   * Wins over the text the page gives for its button; an empty string falls back to the page's
   * text.
   */
  buttonTitle?: string;
  /**
   * Stands below the button in the sticky footer, while the page's own note of the same name
   * stands below the methods.
   */
  footerNote?: string;
  onSubscriptionSuccess?: OnEnd;
  onSubscriptionFailed?: OnEnd;
  source?: string;
}

interface Choice {
  /** What was loaded when the customer chose; after the next load the server's default holds again. */
  from: object;
  /**
   * The list as it was when the choice was made, which can hold a card added since the load.
   */
  cards: readonly SavedPaymentCard[];
  method?: string;
  /**
   * Undefined for Apple Pay, and for cards when the lookup finds none to mark.
   */
  cardId?: string;
  /**
   * Undefined while the default holds, and an empty string once something is chosen without a
   * code.
   */
  cvv?: string;
}

const { APPLE_PAY, CC } = PaymentMethods;

/**
 * A function rather than a constant, so the translation is looked up at render and not when the
 * module loads.
 */
const title = () => toSentenceCase(I18n.t("payment_method"));

/** How the membership is paid. */
export const VIPPaymentScreen = (props: VIPPaymentScreenProps) => (
  <OfMember navigator={props.navigator} title={title()} onClose={() => void props.navigator.dismissModal()}>
    <Payment {...props} />
  </OfMember>
);

function Payment(props: VIPPaymentScreenProps) {
  const { navigator, isUpdatePayment, buttonTitle, footerNote } = props;
  const isMember = useAppSelector(({ customer }) => customer.loyalty?.isLoyalCustomer === true);
  // Apple Pay needs iOS and a country other than SA. Both the list of methods and the default
  // below depend on this flag, so they can't disagree.
  const hasWallet = useAppSelector(({ settings }) => settings.country.code !== "SA") && Platform.OS === "ios";
  // A rejection of either request rejects the whole load, so the cards and the page arrive
  // together or not at all.
  const { contents, screenState, errorView, changeScreenState } = useOffers(async (parameters) => {
    const [cards, page] = await Promise.all([loadCards(), loadPage("payment", parameters)]);
    return { cards, page };
  });
  const { cards: loaded = [], page = {} } = contents ?? {};
  const [chosen, setChosen] = useState<Choice>();
  const isHere = useIsHere();
  // A new card may come back to other contents.
  const newest = useLatest(contents);

  const first = getSelectedPaymentCard(loaded);
  // With a saved card the default is that card. With none it is Apple Pay where the wallet is
  // offered, and otherwise no method at all, in which case the chooser still shows the cards as
  // open.
  const preselected = {
    cards: loaded,
    method: first ? CC : hasWallet ? APPLE_PAY : undefined,
    cardId: first,
    cvv: undefined,
  };
  // Compared by identity: a load builds a new object, so a choice made on the previous one stops
  // counting without any state being reset.
  const choice = chosen && chosen.from === contents ? chosen : preselected;
  const { cards, method, cardId } = choice;
  // Does nothing until contents have arrived. The choice is tagged with the newest contents
  // because the card form may call back through a function from an earlier render, and an old tag
  // would make the choice void at once. The card and code are cleared unless the caller passes
  // them, so choosing Apple Pay drops both.
  const choose = (next: Partial<Choice>) =>
    newest.current && setChosen({ from: newest.current, cards, cardId: undefined, cvv: "", ...next });
  // Called without an id it takes the default card, with an id the tapped one, and the form can
  // add a code and a new list. The code survives only if the lookup returns the same id: "123"
  // given for card "a" is kept when "a" is marked, but becomes empty when "b" is.
  const chooseCard = (id?: string, cvv = "", list = cards) => {
    const marked = getSelectedPaymentCard(list, id);
    // A new card that isn't kept is in no list, and its code fits no other.
    choose({ method: CC, cardId: marked, cvv: marked === id ? cvv : "", cards: list });
  };
  const form = {
    navigator,
    onCreateCard: chooseCard,
    addCardTopImageUrl: page.addCardTopImageUrl,
    addCardTopImageRatio: page.addCardTopImageRatio,
  };

  // Wraps the opener's callback, which may be absent, and passes the title and subtitle on
  // unchanged.
  const finish =
    (tell?: OnEnd): OnEnd =>
    (...texts) => {
      // Asked when the payment ends, as the customer may have left by then. The opener is told in
      // either case, and without waiting for the modal to finish closing.
      if (isHere()) void navigator.dismissModal();
      tell?.(...texts);
    };
  const methods = [
    {
      code: CC,
      title: I18n.t("saved_cards"),
      note: cards.length === 0 ? I18n.t("no_cards") : undefined,
      renderDetails: () => (
        <VIPPaymentCardSelect
          {...form}
          cards={cards}
          selectedPaymentCardId={cardId}
          onSelect={(id) => chooseCard(id)}
        />
      ),
    },
    ...(hasWallet ? [{ code: APPLE_PAY, title: I18n.t("apple_pay") }] : []),
  ];
  // The page carries one button for joining and one for changing the payment; just the text is
  // used here.
  const button = isUpdatePayment ? page.button?.update : page.button?.subscribe;
  return (
    <ScreenView offsetHeader="none" isKeyboardAware>
      <ScreenHeader title={title()} onClose={() => void navigator.dismissModal()} />
      <FeedbackView state={screenState} errorView={errorView} offsetHeader="none">
        {() => (
          <>
            <ScrollView
              offsetHeader="none"
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.content}
            >
              <RatioImage
                uri={page.selectCardTopImageUrl}
                width={ThemeManager.metrics.screenWidth()}
                ratio={page.selectCardTopImageRatio}
              />
              <View style={styles.methods}>
                <PaymentChooser
                  methods={methods}
                  // Where only cards pay the list is always open.
                  chosen={method ?? CC}
                  onChoose={(code) => {
                    // Going back to cards marks the default card. With no card saved the form
                    // opens instead, and the present method stays chosen until the form hands a
                    // card over.
                    if (code === APPLE_PAY) choose({ method: APPLE_PAY });
                    else if (cards.length > 0) chooseCard();
                    else openCardForm(form);
                  }}
                />
                {page.footerNote ? (
                  <Text allowFontScaling style={styles.note}>
                    {page.footerNote}
                  </Text>
                ) : null}
              </View>
            </ScrollView>
            {hasMembers(page.button) && (isMember || !isUpdatePayment) ? (
              <StickyFooter>
                <VIPSubscriptionButton
                  buttonTitle={buttonTitle || button?.text}
                  navigator={navigator}
                  planCode={props.planCode}
                  isTrialValid={props.isTrialValid}
                  isUpdatePayment={isUpdatePayment}
                  source={props.source}
                  cards={cards}
                  defaultPaymentDetails={{ idPaymentCard: cardId, paymentMethodCode: method }}
                  preFilledCvv={choice.cvv}
                  eventType={isUpdatePayment ? undefined : "join_zarnone"}
                  isPaymentScreen
                  disableDropdown
                  changeScreenState={changeScreenState}
                  onSuccess={finish(props.onSubscriptionSuccess)}
                  onFailure={finish(props.onSubscriptionFailed)}
                />
                {footerNote ? (
                  <Text allowFontScaling style={styles.note}>
                    {footerNote}
                  </Text>
                ) : null}
                {isUpdatePayment ? null : <ReferralRow navigator={navigator} place="payment" />}
              </StickyFooter>
            ) : null}
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 24 },
  methods: { gap: 12, paddingHorizontal: "$edgeSpacing" },
  note: { textAlign: "center", fontSize: 12, lineHeight: 17, color: "$steelColor" },
});
