/*
 * Draws the rows from which the payment sheets are built: one that leads on to a card, one payer's
 * share, and the chosen card with a button to change it. They keep no state; what they show and
 * what a press does comes from the sheet.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { Price } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { SavedPaymentCard } from "../../../src/payment/SavedPaymentCard";
import { lastDigits } from "../../../src/utils/lastDigits";
import { leftToRight } from "../../../src/utils/leftToRight";
import { cardIconOf } from "../MoneyConstants";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

/** Leads on to a card. */
export const NextRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable accessibilityLabel={title} onPress={onPress} style={styles.row}>
    <Image source={MoneyThemeManager.icons.moneyAddCard()} style={styles.icon} />
    <Text allowFontScaling style={[styles.rowTitle, styles.texts]}>
      {title}
    </Text>
    <Image source={MoneyThemeManager.icons.moneyChevronForward()} style={styles.chevron} />
  </Touchable>
);

/**
 * Share draws no row around itself, so whoever uses it has to provide one, as CardRow does.
 */
interface ShareProps {
  icon: ImageSource;
  title: string;
  amount: number;
  /** Says after the amount where it comes from. */
  source: string;
}

/** One of those that pay, and its share. */
export const Share = ({ icon, title, amount, source }: ShareProps) => (
  <>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.texts}>
      <Text allowFontScaling style={styles.rowTitle}>
        {title}
      </Text>
      <Text allowFontScaling style={styles.share}>
        <Price allowFontScaling price={amount} style={styles.shareAmount} /> {source}
      </Text>
    </View>
  </>
);

interface CardRowProps {
  /**
   * Only the last digits of the masked number are shown: "**** 4242" becomes "****4242". They are
   * kept left to right, so that a right-to-left language doesn't turn the asterisks and digits
   * around.
   */
  card: SavedPaymentCard;
  amount: number;
  /**
   * True while a payment is on its way. The button is disabled then, so the card on show remains
   * the one that is paying.
   */
  isFixed: boolean;
  onChange: () => void;
}

/** The card that is about to pay. */
export const CardRow = ({ card, amount, isFixed, onChange }: CardRowProps) => (
  <View style={styles.row}>
    <Share
      icon={cardIconOf(card.ccType)()}
      title={leftToRight(`****${lastDigits(card.ccMasked)}`)}
      amount={amount}
      source={I18n.t("money_card_deduction")}
    />
    <Button
      title={I18n.t("money_change_card_button")}
      disabled={isFixed}
      onPress={onChange}
      style={styles.change}
      textStyle={styles.changeText}
    />
  </View>
);
