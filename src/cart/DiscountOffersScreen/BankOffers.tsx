/*
 * Draws two kinds of offer as tickets: what a bank gives for paying with its cards, and the
 * cashback of the shop's card. Both fill the same Frame, with a worth or a picture at the start
 * and the details past a divider. Nothing is kept here; presses on terms and links go to the
 * caller's callbacks.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Ticket } from "../../kit/Ticket";
import { ThemeManager } from "../../theme/ThemeManager";
import type { BankOffer } from "../CartData";
import { styles } from "./styles";

interface FrameProps {
  isNewLook: boolean;
  /** What the offer is worth, or whose it is. */
  start: ReactNode;
  children: ReactNode;
}

/**
 * The looks differ in their lines alone: a border of 2 and a divider of 1.5 in the new one, 1 for
 * both in the old.
 */
const Frame = ({ isNewLook, start, children }: FrameProps) => (
  <Ticket
    notch={18}
    borderWidth={isNewLook ? 2 : 1}
    borderColor={ThemeManager.colors.borderColor()}
    style={styles.ticket}
  >
    <View style={styles.start}>{start}</View>
    <View style={[styles.divider, { width: isNewLook ? 1.5 : 1 }]} />
    <View style={styles.details}>{children}</View>
  </Ticket>
);

interface BankOfferRowProps {
  offer: BankOffer;
  isNewLook: boolean;
  /**
   * Gets the offer's tncUrl; an offer without one has no button to call it.
   */
  showTermsAndCondition: (link: string) => void;
}

/** What a bank gives to those who pay with its cards. */
export function BankOfferRow({ offer, isNewLook, showTermsAndCondition }: BankOfferRowProps) {
  const { header, body, tncUrl, discountAmountMessage } = offer;
  // The label joins the button's title and the offer's header, so a screen reader can tell the
  // terms of several offers apart: "Terms: Ten percent off". The filter drops a missing header,
  // which would otherwise leave a colon at the end. The button gets a larger share of the row from
  // right to left, 4 instead of 3.
  return (
    <Frame isNewLook={isNewLook} start={<Text style={styles.amount}>{discountAmountMessage}</Text>}>
      <Text style={styles.header}>{header}</Text>
      <View style={styles.row}>
        <Text style={styles.body} numberOfLines={3}>
          {body}
        </Text>
        {tncUrl ? (
          <Button
            title={I18n.t("terms_and_condition_button_text")}
            accessibilityLabel={[I18n.t("terms_and_condition_button_text"), header]
              .filter(Boolean)
              .join(": ")}
            onPress={() => showTermsAndCondition(tncUrl)}
            style={[styles.terms, { flex: I18n.isRTL() ? 4 : 3 }]}
          >
            <Text style={styles.termsText} numberOfLines={2}>
              {I18n.t("terms_and_condition_button_text")}
            </Text>
          </Button>
        ) : null}
      </View>
    </Frame>
  );
}

interface CashbackCardProps {
  /**
   * HTML, whose links go to onLinkPress.
   */
  message: string;
  isNewLook: boolean;
  onLinkPress: (link: string) => void;
}

/**
 * Made once outside the component, so HtmlView gets the same object on each render. It keeps the
 * message from growing with the system's font size.
 */
const fixedSize = { allowFontScaling: false };

/** What the shop's own credit card gives back. */
export const CashbackCard = ({ message, isNewLook, onLinkPress }: CashbackCardProps) => (
  <Frame
    isNewLook={isNewLook}
    start={<Image source={ThemeManager.icons.ccZarn()} resizeMode="contain" style={styles.cardIcon} />}
  >
    <HtmlView
      value={message}
      onLinkPress={onLinkPress}
      stylesheet={{ p: styles.cashback }}
      nodeComponentProps={fixedSize}
    />
  </Frame>
);
