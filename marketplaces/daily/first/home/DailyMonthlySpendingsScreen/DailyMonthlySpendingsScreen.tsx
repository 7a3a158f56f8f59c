/*
 * Shows the current month's spending with its reward tiers, and below it the statements of single
 * months. One record feeds both parts; the tiers go to SpendingBar and TierCard, the statements to
 * MonthCard. At most one month is open at a time, and the screen, not the card, holds which one.
 * Cards report presses back here, where they change the open month or lead to an order.
 */
import { useState } from "react";
import { View } from "react-native";
import { useRecord } from "../../../../../src/api/useRecord";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { Image } from "../../../../../src/kit/Image";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../../src/kit/ScrollView";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { OrderService } from "../../../../../src/orders/OrderService";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";
import { present } from "../../../../../src/utils/present";
import { MonthCard } from "./MonthCard";
import { SpendingBar } from "./SpendingBar";
import { styles } from "./styles";
import { TierCard } from "./TierCard";
import { getNextUpgradableTierIndex } from "./tiers";

const Heading = ({ text }: { text: string }) => (
  <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
    {text}
  </Text>
);

/** What the customer spends on groceries month by month, and what that earns. */
export function DailyMonthlySpendingsScreen({ navigator }: ScreenProps) {
  const { data, screenState } = useRecord(OrderService.getDailyMonthlySpendings, "");
  // Has three kinds of value: undefined until the customer presses a month, an index for the open
  // one, and "none" once they have closed it. Keeping "none" apart from undefined stops the
  // default from opening the first month again.
  const [chosenMonth, setChosenMonth] = useState<number | "none">();
  // The empty object stands in while there is no current month, so each of these fields is then
  // undefined.
  const { month, spending, message, nextTier, tiers: sentTiers } = data?.currentMonth ?? {};
  const tiers = present(sentTiers);
  const statements = present(data?.monthlySpendings);
  // Until a choice is made, the first month is open if it has orders; otherwise all are closed.
  // The ?? matters, since a chosen index of 0 must count as a choice.
  const currentOpenedMonthIndex = chosenMonth ?? (amountOf(statements[0]?.numOrders) ? 0 : "none");
  // Found once for the whole list and handed to each TierCard along with its own index, so that a
  // card can place itself relative to the next tier.
  const nextIndex = getNextUpgradableTierIndex(tiers, nextTier);

  const open = oneAtATime(navigator);
  const onShowMoreInfoPressed = () =>
    void open.showOverlay({ screen: "zarn.DailyMonthlySpendingsTermsScreen" });
  const goToOrderDetailsScreen = (orderNumber: string) =>
    void open.push({ screen: "zarn.DailyOrderDetailsScreen", passProps: { orderNumber } });
  const onMonthHeaderPressed = (index: number) => {
    // A month without orders has nothing to unfold, so pressing it changes nothing.
    if (!amountOf(statements[index]?.numOrders)) return;
    // Compares with the month that is open now, not with chosenMonth, which is still undefined at
    // the first press. So pressing the first month while it is open by default closes it, and
    // pressing index 2 then opens that one.
    setChosenMonth(currentOpenedMonthIndex === index ? "none" : index);
  };

  return (
    <ScreenView>
      <FeedbackView state={screenState} offsetHeader="none">
        {() => (
          <ScrollView offsetHeader="none" contentContainerStyle={styles.content}>
            <View style={styles.header}>
              <Image
                source={ThemeManager.icons.dailyMonthlySpendingsHeader()}
                resizeMode="contain"
                style={styles.headerIcon}
              />
              <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                {I18n.t("daily_monthly_spendings_title", { month })}
              </Text>
              <SpendingFigure spending={amountOf(spending)} />
            </View>
            <SpendingBar spending={amountOf(spending)} tiers={tiers} />
            {message ? (
              <Touchable accessibilityLabel={undefined} onPress={onShowMoreInfoPressed}>
                <HtmlView
                  value={`<p>${message} <a>${I18n.t("learn_more")}</a></p>`}
                  stylesheet={{ p: styles.message, a: styles.link }}
                />
              </Touchable>
            ) : null}
            <View style={styles.line} />
            {tiers.length > 0 ? (
              <View style={styles.section}>
                <Heading text={I18n.t("daily_monthly_spendings_rewards")} />
                <View style={styles.tiers}>
                  {tiers.map((tier, index) => (
                    <TierCard key={tier.targetSpending} {...{ tier, index, nextTier, nextIndex }} />
                  ))}
                </View>
              </View>
            ) : null}
            {statements.length > 0 ? (
              <View style={styles.section}>
                <Heading text={I18n.t("daily_monthly_spendings_statements")} />
                {statements.map((statement, index) => (
                  <MonthCard
                    key={`${statement.month} ${statement.year}`}
                    statement={statement}
                    isOpen={index === currentOpenedMonthIndex}
                    onHeaderPress={() => onMonthHeaderPressed(index)}
                    onOrderPress={goToOrderDetailsScreen}
                  />
                ))}
              </View>
            ) : null}
          </ScrollView>
        )}
      </FeedbackView>
    </ScreenView>
  );
}

/** Reads from left to right in every language. */
function SpendingFigure({ spending }: { spending: number }) {
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  // The unit is left out because the currency is drawn as a text of its own. With two decimals
  // asked for, 12.5 written as "12.50" splits into "12" and "50", and the point is put back in
  // front of the smaller decimals.
  const [whole, decimals] = I18n.toCurrency(spending, { unit: "", precision: 2 }).split(".");
  const parts = [
    <Text key="currency" style={styles.currency}>
      {currencyName}
    </Text>,
    <Text key="whole" style={styles.figure}>
      {whole}
    </Text>,
    <Text key="decimals" style={styles.currency}>
      .{decimals}
    </Text>,
  ];
  // A row is mirrored in right-to-left languages, so the parts are reversed beforehand and end up
  // as currency, whole, decimals again. Reversing changes the array in place, which works because
  // it is built anew on each render.
  return <View style={styles.spending}>{I18n.isRTL() ? parts.reverse() : parts}</View>;
}
