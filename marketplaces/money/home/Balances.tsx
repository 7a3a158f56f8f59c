/*
 * Draws the card with the transferable and the total balance, both read from the store, so it
 * follows any change there without loading anything itself. The title row opens an explanation,
 * and the button leads to adding credits. A guest sees the same card with faded figures.
 */
import { View } from "react-native";
import { customerStatusHandler } from "../../../src/account/customerStatusHandler";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Price } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { CustomerState } from "../../../src/store/states";
import { MoneyGradient } from "../MoneyGradient";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

/** What the customer may send, and what there is in all. */
export function Balances({ navigator }: Pick<ScreenProps, "navigator">) {
  const info = useAppSelector(({ moneyInfo }) => moneyInfo);
  const isGuest = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_OUT);
  // Fades the figures while they are loading or belong to nobody signed in. Otherwise this is
  // false, which a style list ignores.
  const faded = (info.isLoading || isGuest) && styles.faded;
  const { icons } = MoneyThemeManager;

  // The press is tracked even if there is nothing to explain yet.
  const explain = () => {
    AnalyticsZAT.track("info_balance");
    // The tooltip is read only after a successful load; before that, or after a failure, the press
    // opens nothing.
    if (!info.isSuccess) return;
    const { content, imageTitle, image } = info.tooltip;
    // The three fields are copied by name, so a field added to the tooltip reaches the screen only
    // if it is added here as well.
    const passProps = { content, imageTitle, image };
    void oneAtATime(navigator).showOverlay({ screen: "zarn.MoneyTransferableBalanceInfoScreen", passProps });
  };
  // The push is handed over as a callback, so `customerStatusHandler` decides whether and when it
  // happens. The function also passes itself along, which lets the handler start the same action
  // from the beginning.
  const addCredits = () =>
    customerStatusHandler(
      navigator,
      addCredits,
      () => void oneAtATime(navigator).push({ screen: "zarn.MoneyTopupAmountSelectionScreen" }),
    );

  // The total stands inside the sentence as nested text, so label and figure wrap together, while
  // the transferable figure has a row with the button.
  return (
    <View style={styles.card}>
      <Touchable accessibilityLabel={undefined} onPress={explain} style={styles.titleRow}>
        <Text allowFontScaling style={styles.cardTitle}>
          {I18n.t("money_available_to_transfer")}
        </Text>
        <Image source={icons.moneyCircularInfo()} style={styles.info} />
      </Touchable>
      <View style={styles.amountRow}>
        <Price
          price={info.transferableBalance}
          style={[styles.figure, faded]}
          currencyStyle={styles.currency}
        />
        <Touchable accessibilityLabel={I18n.t("money_add_credits")} activeOpacity={1} onPress={addCredits}>
          <MoneyGradient style={styles.addFrame}>
            <View style={styles.add}>
              <Image source={icons.moneyPlus()} style={styles.plus} />
              <Text style={styles.addText}>{I18n.t("money_add_credits").toUpperCase()}</Text>
            </View>
          </MoneyGradient>
        </Touchable>
      </View>
      <Text allowFontScaling style={styles.total}>
        {`${I18n.t("money_total_balance")} `}
        <Price price={info.totalBalance} style={[styles.totalFigure, faded]} />
      </Text>
    </View>
  );
}
