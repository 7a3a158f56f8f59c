import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { escapeHtml, HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { EMITagTypes } from "../../store/statuses";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { toAmount } from "../../utils/toAmount";
import type { BankEmiPlanGroup } from "../BankEmiPlan";
import type { EMIData } from "../EMIData";

export interface EMITagProps {
  emi?: EMIData | null;
  /** What would be divided. */
  price?: number;
  type?: (typeof EMITagTypes)[keyof typeof EMITagTypes];
  /** The monthly amount, where the offer names one. */
  emiValue?: number | string;
  interestPercentage?: number | string;
  /** What banks offer for exactly this, where it is known: the link shows it. */
  emiPlans?: readonly BankEmiPlanGroup[];
  /** Narrow the plans behind the link. */
  filterKeys?: readonly string[];
  showLink?: boolean;
  showIcon?: boolean;
  navigator?: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Text with mark-up; nothing where there is nothing to divide. */
function message(props: EMITagProps, currency: string) {
  const { emi, price, emiValue, interestPercentage, emiPlans = [] } = props;
  const amount = (value: number | string, precision = 0) =>
    `<b>${escapeHtml(getFormattedPrice(value, currency, precision))}</b>`;
  const { installment } = emi ?? {};
  if (installment) {
    // What the customer really pays: to the last coin, where the offers below round.
    const sum = toAmount(installment);
    const price =
      sum === undefined ? escapeHtml(`${installment}`) : amount(sum, Number.isInteger(sum) ? 0 : 2);
    return I18n.t("emi_tag_order", { price });
  }
  const monthly = amountOf(emiValue);
  // Some servers only say it by the offer's monthly amount, or by the banks' plans.
  const isOffered = emi?.is_enabled ?? (emiPlans.length > 0 || (Boolean(emi) && monthly > 0));
  if (!isOffered || amountOf(price) <= 0 || amountOf(price) < amountOf(emi?.min_amount)) return undefined;
  if (!monthly) return I18n.t("emi_tag");
  const isFree = toAmount(interestPercentage) === 0;
  return I18n.t(isFree ? "emi_tag_free" : "emi_tag_from", { price: amount(monthly) });
}

/** What the price comes to in instalments with the customer's bank. */
export function EMITag(props: EMITagProps) {
  const {
    navigator,
    type,
    emiPlans,
    filterKeys,
    showLink = false,
    showIcon = true,
    style,
    textStyle,
  } = props;
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  const text = message(props, currencyName);
  if (!text) return null;

  const explain = () =>
    void navigator?.showModal({
      screen: "zarn.EMILearnMoreScreen",
      passProps: { currencyName, emiPlans, filterKeys },
    });
  const link = showLink && navigator ? ` <a href="/">${escapeHtml(I18n.t("emi_tag_link"))}</a>` : "";
  const small = type === EMITagTypes.ORDER_SUMMARY ? styles.summaryText : undefined;
  const muted = type === EMITagTypes.CHECKOUT ? styles.checkoutText : undefined;
  return (
    <View style={[styles.tag, style]}>
      {showIcon ? <Image source={ThemeManager.icons.emi()} style={styles.icon} /> : null}
      <HtmlView
        value={text + link}
        onLinkPress={explain}
        stylesheet={{ p: [styles.text, small, muted, textStyle], a: styles.link }}
        style={styles.words}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: "$edgeSpacing",
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$lightOrangeColor",
  },
  icon: { width: 28, height: 28 },
  words: { flex: 1 },
  text: { fontSize: 14, lineHeight: 18 },
  checkoutText: { color: "$steelColor" },
  summaryText: { fontSize: 12, color: "$charcoalGreyColor" },
  link: { fontWeight: "bold", color: "$accentColor" },
});
