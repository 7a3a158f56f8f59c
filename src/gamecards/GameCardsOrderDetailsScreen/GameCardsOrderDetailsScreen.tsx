/*
 * Shows one card with its texts, lets the customer choose a quantity and leads on to the payment.
 * The card from the props passes through useCardOfToday, and what comes out feeds the picture, the
 * prices and the next screen alike. Quantity is the one value the customer changes here; the total
 * is worked out anew from it on each render. Description, VAT message, maximum and instructions
 * are left out where they are absent or empty.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { QuantitySelectorTicker } from "../../kit/QuantitySelectorTicker";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { creamOptions } from "../creamOptions";
import type { GameCard } from "../GameCardData";
import { TermsButton } from "../TermsButton";
import { useCardOfToday } from "../useCardOfToday";
import { wire } from "../wire";
import { styles } from "./styles";
import { useProceed } from "./useProceed";

export interface GameCardsOrderDetailsScreenProps extends ScreenProps {
  /**
   * The card as it was when the screen was opened. What is shown and bought is the result of
   * useCardOfToday, so don't read this one directly further down.
   */
  gameCard: GameCard;
  brandName?: string;
  storeName?: string;
  storeImageUrl?: string;
  /** Absent where nobody limits them. */
  maxQuantity?: number;
  howToRedeem?: string;
  tnc?: string;
  description?: string;
  itemVatMessage?: string;
}

/** A card from close by: what it is good for, and how many of it. */
export const GameCardsOrderDetailsScreen: ScreenComponent<GameCardsOrderDetailsScreenProps> = (props) => {
  const { navigator, brandName, storeName, storeImageUrl, maxQuantity } = props;
  const { howToRedeem, tnc, description, itemVatMessage } = props;
  const gameCard = useCardOfToday(navigator, props.gameCard);
  // Starts at one, so there is a total to show before the customer touches the selector.
  const [quantity, setQuantity] = useState(1);
  // Made once by the lazy initializer and kept for the life of the screen. The way to the payment
  // and the terms button share it; a new one on each render would lose what it remembers of
  // earlier taps.
  const [taps] = useState(() => oneAtATime(navigator));
  // The second argument is made anew on each render and so carries the card and quantity of that
  // render. If the address map comes in between, the payment opens with the quantity that stood
  // there when the button was pressed.
  const proceed = useProceed(
    taps,
    () =>
      void taps.push({
        screen: "zarn.GameCardsOrderPlacementScreen",
        passProps: { gameCard, quantity },
      }),
  );
  // A card of 12.50 taken twice gives 25. Without a usable price there is no total: it is
  // undefined.
  const total = wire.total(gameCard, quantity);
  // Compares with undefined rather than testing for truth, so that a total of 0 still counts as a
  // price. Without one, both prices are hidden and the button is disabled, which keeps an order
  // without a price from going on.
  const hasPrice = total !== undefined;
  return (
    <ScreenView style={styles.screen}>
      <ScrollView offsetHeader="none" style={styles.screen} contentContainerStyle={styles.content}>
        <Image source={gameCard.imageUrl} resizeMode="contain" style={styles.picture} />
        <View style={styles.box}>
          <Text allowFontScaling style={styles.brand}>
            {brandName}
          </Text>
          <Text allowFontScaling accessibilityRole="header" style={styles.name}>
            {gameCard.name}
          </Text>
          <View style={styles.store}>
            <Image source={storeImageUrl} style={styles.flag} />
            <Text allowFontScaling style={styles.text}>
              {storeName}
            </Text>
          </View>
          {description ? (
            <Text allowFontScaling style={styles.text}>
              {description}
            </Text>
          ) : null}
          {hasPrice ? (
            <Price allowFontScaling price={gameCard.price} precision={2} style={styles.price} />
          ) : null}
          {itemVatMessage ? (
            <Text allowFontScaling style={styles.small}>
              {itemVatMessage}
            </Text>
          ) : null}
        </View>
        <View style={[styles.box, styles.quantity]}>
          <View style={styles.grow}>
            <Text allowFontScaling style={styles.heading}>
              {I18n.t("gm_c_quantity")}
            </Text>
            {maxQuantity ? (
              <Text allowFontScaling style={styles.small}>
                {I18n.t("gm_c_most_cards", { count: maxQuantity })}
              </Text>
            ) : null}
          </View>
          <QuantitySelectorTicker
            quantity={quantity}
            quantityMax={maxQuantity}
            onSelectQuantity={setQuantity}
            size={36}
          />
        </View>
        {howToRedeem ? (
          <View style={styles.box}>
            <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
              {I18n.t("gm_c_how_to_redeem")}
            </Text>
            <Text allowFontScaling style={styles.text}>
              {howToRedeem}
            </Text>
          </View>
        ) : null}
        <TermsButton navigator={taps} text={tnc} />
      </ScrollView>
      <View style={styles.footer}>
        <View>
          <Text allowFontScaling style={styles.small}>
            {I18n.t("gm_c_total_amount")}
          </Text>
          {hasPrice ? <Price allowFontScaling price={total} precision={2} style={styles.total} /> : null}
        </View>
        <PrimaryButton
          title={I18n.t("gm_c_proceed").toUpperCase()}
          disabled={!hasPrice}
          onPress={proceed}
          style={styles.button}
        />
      </View>
    </ScreenView>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
GameCardsOrderDetailsScreen.options = () => creamOptions(I18n.t("gm_c_order_details_title"));
