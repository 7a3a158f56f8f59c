/*
 * Shows what the membership has saved in a year: the total, a year picker, a graph of months and a
 * line for each known marketplace of the chosen month. Data, loading state and the change of year
 * come from useSavings; this screen itself holds only the month that the customer pressed. That
 * month feeds both the graph and the summary, and it gives way to the server's choice as soon as
 * other savings arrive.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Picker } from "../../kit/Picker";
import { Price } from "../../kit/Price";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { ctas } from "../ctas";
import { OfMember } from "../OfMember";
import { ScreenHeader } from "../ScreenHeader";
import { StickyFooter } from "../StickyFooter";
import { TouchpointButton } from "../TouchpointButton";
import { withoutTabs } from "../withoutTabs";
import { MarketplaceRow } from "./MarketplaceRow";
import { SavingsGraph } from "./SavingsGraph";
import { useSavings } from "./useSavings";

export interface VIPSavingsOverviewScreenProps extends ScreenProps {
  /**
   * The page that led here; it is only passed on to tracking.
   */
  source?: string;
}

/** What the membership has saved, by month and marketplace. */
export const VIPSavingsOverviewScreen: ScreenComponent = (props: VIPSavingsOverviewScreenProps) => (
  <OfMember navigator={props.navigator} onBack={() => void props.navigator.pop()}>
    <Savings {...props} />
  </OfMember>
);
VIPSavingsOverviewScreen.options = withoutTabs;

/**
 * A component of its own, so that its hooks, and with them the requests of useSavings, start only
 * once OfMember renders its children.
 */
function Savings({ navigator, source }: VIPSavingsOverviewScreenProps) {
  const { page, savings, screenState, errorView, year, changeYear } = useSavings();
  // Before the first answer the savings are an empty object, so each value read from them needs a
  // fallback.
  const { total = 0, selectedMonthIndex = 0 } = savings;
  const months = savings.monthlyBreakdown ?? [];
  /** Of the year that it was chosen in. */
  const [chosen, setChosen] = useState<{ of: object; month: number }>();
  // A pressed month counts only while the same savings object is shown. If March (2) was pressed
  // and the next year arrives with a selectedMonthIndex of 11, December is selected, with no
  // effect needed to reset the state. This relies on useSavings returning the same object from
  // render to render; a copy made on each render would lose the choice at once.
  const month = chosen?.of === savings ? chosen.month : selectedMonthIndex;

  // The void keeps the result of the tracking call from being returned to React, which would take
  // it for a cleanup function.
  useEffect(() => void AnalyticsZAT.track("zarnone_savings_screen", { pcurl: source }), [source]);
  const changeMonth = (next: number) => {
    // Stored with the savings it belongs to. While another year is loading the old savings stay,
    // and so does this choice.
    setChosen({ of: savings, month: next });
    // The picker works with strings, but the server may list years as numbers. This finds the
    // listed value again, so that with filters of [2023, 2024] the year "2024" is tracked as the
    // number 2024; a year that is not listed is tracked as the string.
    const shownYear = present(savings.filters).find((one) => String(one) === year) ?? year;
    // The index counts from 0, while the event carries the server's own month number, or undefined
    // where that month has no entry.
    AnalyticsZAT.track("zarnone_savings_month_click", { year: shownYear, month: months[next]?.monthNr });
  };
  // Buttons with another action are left out, because those shown here do nothing but go back.
  // When none remain, the footer is not drawn at all.
  const ways = present(page.buttons).filter(({ cta }) => cta === ctas.ok);
  return (
    <ScreenView offsetHeader="none">
      <ScreenHeader onBack={() => void navigator.pop()} />
      <FeedbackView state={screenState} errorView={errorView} offsetHeader="none">
        {() => (
          <>
            <ScrollView offsetHeader="none" contentContainerStyle={styles.content}>
              <View style={styles.head}>
                <Text
                  allowFontScaling
                  accessibilityRole="header"
                  style={[styles.title, page.titleFontSize ? { fontSize: page.titleFontSize } : undefined]}
                >
                  {page.title}
                </Text>
                <Price price={total} precision={0} style={styles.total} currencyStyle={styles.currency} />
              </View>
              <View style={styles.heading}>
                <Text allowFontScaling style={styles.breakdown}>
                  {page.breakdownTitle} <Text style={styles.subtitle}>{page.breakdownSubtitle}</Text>
                </Text>
                <Picker
                  accessibilityLabel={I18n.t("membership_savings_year")}
                  data={present(savings.filters).map(String)}
                  selectedValue={year}
                  onChange={changeYear}
                  navigator={navigator}
                />
              </View>
              {months.length > 0 ? (
                <SavingsGraph
                  year={months}
                  selected={month}
                  onSelect={changeMonth}
                  months={page.months}
                  maxBarHeight={page.maxBarHeight}
                />
              ) : null}
              <View style={styles.summary}>
                {present(months[month]?.mpBreakdown).map(({ mpCode = "", total: saved }) => {
                  // The code comes from the server, so only the object's own keys count; a code
                  // such as "constructor" would otherwise find something inherited. A marketplace
                  // without info, or without a total, gets no row, whereas a total of 0 does and
                  // is shown with its button to order.
                  const info = page.mpInfo && Object.hasOwn(page.mpInfo, mpCode) && page.mpInfo[mpCode];
                  return info && saved !== undefined ? (
                    <MarketplaceRow key={mpCode} page={page} info={info} total={saved} />
                  ) : null;
                })}
              </View>
            </ScrollView>
            {ways.length > 0 ? (
              <StickyFooter>
                {ways.map((button, index) => (
                  <TouchpointButton key={index} button={button} onPress={() => void navigator.pop()} />
                ))}
              </StickyFooter>
            ) : null}
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, paddingVertical: 24 },
  head: { alignItems: "center", gap: 4, paddingHorizontal: "$edgeSpacing" },
  title: { textAlign: "center", fontSize: 18, fontWeight: "bold" },
  total: { fontSize: 40, lineHeight: 48, fontWeight: "bold" },
  currency: { fontSize: 20 },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
  },
  breakdown: { flexShrink: 1, fontSize: 18, fontWeight: "bold" },
  subtitle: { fontSize: 13, fontWeight: "bold", color: "$steelColor" },
  summary: { gap: 8, paddingHorizontal: "$edgeSpacing" },
});
