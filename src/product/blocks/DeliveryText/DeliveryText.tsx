/*
 * Lays out an estimate with, below it, a line of facts, the members' badge and a warning, each
 * only where there is something to show. Membership and the badge come from the store; place,
 * riders and the members' offer come from the props. Together they choose the style sheet for the
 * mark-up and the look of the facts, which have to agree.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { HtmlView } from "../../../kit/HtmlView";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { useAppSelector } from "../../../store/AppHooks";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { TimeLeft } from "../../../utils/Timer";
import { deadlineOf } from "./deadline";
import {
  cartDeliveryEstimateTextStyle,
  deliveryEstimateTextStyle,
  pdpDartexDeliveryEstimateTextStyle,
  pdpMutedDeliveryEstimateTextStyle,
  pdpStandardDeliveryEstimateTextStyle,
  pdpVipDeliveryEstimateTextStyle,
} from "./textStyles";

export interface DeliveryTextProps {
  /** Text with mark-up. */
  estimated_delivery: string;
  /** Until the estimate no longer holds. */
  timeDiff?: TimeLeft;
  isPreOrder?: boolean;
  /** Sent by the shop itself. */
  isExpress?: boolean;
  /** Brought by the shop's own riders. */
  isDartex?: boolean;
  /**
   * Allows the picture, the city and the badge, and lets the text fill the row. It also outranks
   * inCart when the style is chosen.
   */
  inPdp?: boolean;
  inCart?: boolean;
  cityName?: string;
  /** The address of a picture. */
  delivery_icon?: string;
  /** The members' delivery stands below. */
  showVipPreference?: boolean;
  /** Of an order that has been placed. */
  showOrderEstimatedDelivery?: boolean;
  /**
   * Shown in a box of its own as plain text, not as mark-up; red when the shop's riders deliver.
   */
  estimatedDeliveryWarning?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The order of the checks is the order of precedence. Off the page only the cart makes a
 * difference; on it the riders' look beats membership, and membership counts only where the
 * members' delivery is offered. So a page with that offer gives a non-member the muted sheet, but
 * with isDartex set the riders' sheet.
 */
function textStyleOf({ inPdp, inCart, isDartex, showVipPreference }: DeliveryTextProps, isMember: boolean) {
  if (!inPdp) return inCart ? cartDeliveryEstimateTextStyle : deliveryEstimateTextStyle;
  if (isDartex) return pdpDartexDeliveryEstimateTextStyle;
  if (!showVipPreference) return pdpStandardDeliveryEstimateTextStyle;
  return isMember ? pdpVipDeliveryEstimateTextStyle : pdpMutedDeliveryEstimateTextStyle;
}

/** When something arrives, in the server's words, and by when to order it. */
export function DeliveryText(props: DeliveryTextProps) {
  const { inPdp, isDartex, cityName, delivery_icon: icon, estimatedDeliveryWarning: warning } = props;
  // Customers without loyalty data count as non-members.
  const isMember = useAppSelector(({ customer }) => Boolean(customer.loyalty?.isLoyalCustomer));
  const memberIcon = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc?.zarnColorIcon);
  // Sellers have hours of their own, and what is ordered is ordered.
  const hasDeadline = props.isExpress && !props.isPreOrder && !props.showOrderEstimatedDelivery;
  // The filter drops facts that are false, missing or empty, so no separator is left hanging. With
  // 5 hours 20 minutes and Dubai there are two facts with a dot between them; with the city alone
  // there is one and no dot.
  const facts = [
    hasDeadline && deadlineOf(props.timeDiff),
    inPdp && cityName && I18n.t("delivery_text_to", { city: cityName }),
  ].filter(Boolean);
  // The very case in which textStyleOf picks the muted sheet. Change both together, or the facts
  // and the estimate above them will differ in colour.
  const isMuted = inPdp && props.showVipPreference && !isMember && !isDartex;
  return (
    <View style={[styles.row, props.style]}>
      {inPdp && icon ? (
        <View style={styles.iconPlace}>
          <Image source={icon} resizeMode="contain" style={styles.icon} />
        </View>
      ) : null}
      <View style={[styles.texts, inPdp && styles.wide]}>
        <HtmlView value={props.estimated_delivery} stylesheet={textStyleOf(props, isMember)} />
        {facts.length > 0 ? (
          <Text
            allowFontScaling
            style={[styles.fact, props.inCart && styles.cartFact, isMuted && styles.muted]}
          >
            {facts.join(" · ")}
          </Text>
        ) : null}
        {inPdp && props.showVipPreference && isMember && memberIcon ? (
          <Image source={memberIcon} resizeMode="contain" style={styles.badge} />
        ) : null}
        {warning ? (
          <View style={styles.warning}>
            <Text allowFontScaling style={[styles.warningText, isDartex && styles.highLoad]}>
              {warning}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  iconPlace: { width: 28, height: 28, alignItems: "center", justifyContent: "center" },
  icon: { width: 22, height: 18 },
  texts: { flexShrink: 1, gap: 2 },
  wide: { flex: 1 },
  fact: { fontSize: 13, color: "$charcoalGreyColor" },
  cartFact: { fontSize: 14 },
  muted: { ...ThemeManager.styles.semiboldTextStyle(), fontSize: 14, color: "$zarnGrey1" },
  badge: { width: 68, height: 20 },
  warning: {
    marginTop: 4,
    padding: 10,
    borderWidth: 1,
    borderColor: "$lightOrangeColor",
    backgroundColor: "$lightGrayColor",
  },
  warningText: { fontSize: 10 },
  /** The riders have more to do than they can. */
  highLoad: { color: "$redColor" },
});
