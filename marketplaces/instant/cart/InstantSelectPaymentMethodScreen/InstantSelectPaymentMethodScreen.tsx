/*
 * Shows a sheet with the ways to pay in the sections the server has set, and reports the one that
 * is pressed. Saved cards come from the opener or are loaded once the sheet is up, and they take
 * the place of the card option. Presses on cards and on other methods meet in choose, which tells
 * the opener if something has changed and then closes the sheet. The choice itself is kept by the
 * opener; this screen just marks it.
 */
import { Fragment, useEffect, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { cardsIn } from "../../../../src/payment/cardsIn";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { PaymentCardService } from "../../../../src/payment/PaymentCardService";
import { PaymentChooser } from "../../../../src/payment/PaymentChooser";
import { type PaymentMethod, PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { SavedCards } from "../../../../src/payment/SavedCards";
import type { SavedPaymentCard } from "../../../../src/payment/SavedPaymentCard";
import { useApplePay } from "../../../../src/payment/useApplePay";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { useIsHere } from "../../../../src/utils/useIsHere";
import type { InstantPaymentMethodDetails, InstantPaymentOption } from "../InstantCartData";

export interface InstantSelectPaymentMethodScreenProps extends ScreenProps {
  paymentMethodDetails?: InstantPaymentMethodDetails;
  /** What is chosen now. */
  paymentMethodCode?: PaymentMethod | "";
  /**
   * The id of the chosen card. It counts while the method is a card.
   */
  paymentToken?: string;
  /** Loaded here where the opener has none. */
  paymentCards?: readonly SavedPaymentCard[];
  /** A card comes with its method. */
  onSelectedMethod: (code: PaymentMethod, card?: SavedPaymentCard) => void;
  onAddNewCard?: () => void;
  /** With mark-up. */
  paymentOutageMessage?: string;
  /**
   * Shown below cash on delivery and nowhere else.
   */
  codFeeText?: string;
}

const { APPLE_PAY, CC, COD } = PaymentMethods;

/** The ways to pay that the server offers, with the customer's cards among them. */
export function InstantSelectPaymentMethodScreen(props: InstantSelectPaymentMethodScreenProps) {
  const { navigator, paymentMethodDetails = {}, paymentMethodCode, paymentToken } = props;
  const { onSelectedMethod, onAddNewCard, paymentOutageMessage, codFeeText } = props;
  const sheet = useRef<OverlayHandle>(null);
  // An answer other than true, such as one that is still undefined, counts as no.
  const hasApplePay = useApplePay() === true;
  // An empty list from the opener counts as given and isn't loaded again. Without the card method
  // among the active codes there is nothing to load either.
  const needsCards = !props.paymentCards && paymentMethodDetails.activePaymentMethodCodes?.includes(CC);
  // Starts with the opener's cards and doesn't follow them later. Until something is loaded the
  // list reads as empty, so its length can be asked for at once.
  const [cards = [], setCards] = useState(props.paymentCards);
  // Starts as true where cards will be fetched, so the first drawing already shows the loading and
  // not the notice that there are no cards.
  const [isLoading, setLoading] = useState(needsCards);
  const isHere = useIsHere();

  // Runs again when one of the two changes, so isHere has to stay the same function between
  // drawings, or the cards would be requested anew.
  useEffect(() => {
    if (!needsCards) return;
    // Loading ends after a failure as well. The sheet then offers the other methods, with the card
    // list empty.
    PaymentCardService.getPaymentCards()
      .then(({ data }) => setCards(cardsIn(data)))
      .catch((error) => {
        // No error is shown to a customer who has already left the sheet.
        if (isHere()) showGenericError(getDefaultApiError(error));
      })
      .finally(() => setLoading(false));
  }, [needsCards, isHere]);

  // The one way out for a choice. Cards pass themselves along, other methods only their code.
  const choose = (code: PaymentMethod, card?: SavedPaymentCard) => {
    // With a card, the code alone isn't enough: if card a is chosen, pressing b has the same code
    // but another id and counts as a change. Without a card the code decides.
    const isChosen = code === paymentMethodCode && (!card || card.id === paymentToken);
    if (!isChosen) onSelectedMethod(code, card);
    // Closes after a repeated choice too, so pressing what is already marked works as a
    // confirmation.
    sheet.current?.close();
  };

  // The notice stands above the card list and doesn't replace it, so a new card can be added from
  // an empty list as well. A token left over from earlier marks no card while another method is
  // chosen.
  const renderCards = () => (
    <View>
      {cards.length === 0 ? (
        <View style={styles.noCards}>
          <Image
            source={ThemeManager.images.instantEmptyPaymentSelectCards()}
            style={styles.noCardsPicture}
          />
          <Text allowFontScaling style={styles.note}>
            {I18n.t("instant_empty_payment_cards")}
          </Text>
        </View>
      ) : null}
      <View style={styles.cards}>
        <SavedCards
          cards={cards}
          chosenId={paymentMethodCode === CC ? paymentToken : undefined}
          onChoose={(card) => choose(CC, card)}
          onAdd={onAddNewCard}
          addTitle={I18n.t("instant_add_new_card")}
        />
      </View>
    </View>
  );
  // Gives the option a chooser of its own with a single method, so options from different sections
  // can't run together. The icon code, where there is one, changes the picture alone; the code is
  // what gets compared and reported. An option that isn't active is shown but locked.
  const renderOption = ({ code, iconCode, desc, note, isActive }: InstantPaymentOption) => (
    <PaymentChooser
      methods={[
        {
          code,
          title: undefined,
          icon: getPaymentMethodData(iconCode || code).image,
          note: (
            <View style={styles.texts}>
              <HtmlView value={desc} stylesheet={{ p: styles.option }} />
              {code === COD && codFeeText ? <Text style={styles.note}>{codFeeText}</Text> : null}
              {note ? <Text style={styles.note}>{note}</Text> : null}
            </View>
          ),
          isDisabled: !isActive,
          // A press on what is chosen closes the sheet.
          isIncomplete: true,
        },
      ]}
      chosen={paymentMethodCode}
      onChoose={() => choose(code)}
    />
  );

  // Apple Pay is dropped where the device doesn't offer it. As this is worked out on each drawing,
  // the option appears once the hook answers true. A section may lose its last option this way, so
  // its first one is read with a question mark below.
  const sections = present(paymentMethodDetails.paymentMethodConfigs).map((section) => ({
    ...section,
    options: present(section.paymentOptions).filter(({ code }) => code !== APPLE_PAY || hasApplePay),
  }));
  // An active card option becomes the list of cards, an inactive one an ordinary locked row. A
  // section that starts with cards goes without its heading while there are none. Sections after
  // the first get a dividing line.
  return (
    <Overlay
      scrollsItself
      ref={sheet}
      navigator={navigator}
      isLoading={isLoading}
      accessibilityLabel={I18n.t("instant_change_payment_method")}
    >
      {() => (
        <View style={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("instant_change_payment_method")}
          </Text>
          <ScrollView style={styles.list}>
            {paymentOutageMessage ? (
              <View style={styles.warning}>
                <Image source={ThemeManager.icons.instantAlertOrange()} style={styles.warningIcon} />
                <HtmlView value={paymentOutageMessage} style={styles.texts} />
              </View>
            ) : null}
            {sections.map(({ desc, iconUrl, options }, index) => (
              <View key={`${desc} ${index}`} style={[styles.section, index > 0 && styles.divided]}>
                {options[0]?.code === CC && cards.length === 0 ? null : (
                  <View style={styles.head}>
                    <Text style={styles.headText}>{desc?.toUpperCase()}</Text>
                    {iconUrl ? <StaticImage url={iconUrl} width={18} /> : null}
                  </View>
                )}
                {options.map((option) => (
                  <Fragment key={option.code}>
                    {option.code === CC && option.isActive ? renderCards() : renderOption(option)}
                  </Fragment>
                ))}
              </View>
            ))}
          </ScrollView>
        </View>
      )}
    </Overlay>
  );
}

/**
 * The list is as high as its content, up to 0.64 of the screen: on one 800 high it starts to
 * scroll beyond 512, while the title above stays in place.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 24, paddingBottom: "$safeAreaBottomSpacing + 12" },
  title: {
    marginBottom: 8,
    paddingHorizontal: "$edgeSpacing",
    fontSize: "$instantHeading",
    fontWeight: "bold",
    color: "$instantCTAColor",
  },
  list: { flexGrow: 0, maxHeight: "$screenHeight * 0.64" },
  section: { paddingHorizontal: "$edgeSpacing", paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderTopColor: "$instantProductBoxBorderGray" },
  head: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 6 },
  headText: { fontSize: 12, fontWeight: "bold", color: "$instantGrayColor" },
  texts: { flexShrink: 1, gap: 2 },
  option: { fontSize: 15, color: "$instantCTAColor" },
  note: { fontSize: 13, color: "$instantGrayColor" },
  /** In line with the other ways to pay. */
  cards: { marginHorizontal: -12 },
  noCards: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$instantLightGrayColor",
  },
  noCardsPicture: { width: 40, height: 40 },
  warning: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    margin: "$edgeSpacing",
    padding: 12,
    borderRadius: 8,
    backgroundColor: "#FFF3E0",
  },
  warningIcon: { width: 20, height: 20 },
});
