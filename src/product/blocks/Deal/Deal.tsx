/*
 * Draws a pill with a countdown and, unless the caller hides it, the stock that is left. The lock
 * hook decides first whether the deal is still closed; missing stock or a missing end then also
 * leaves nothing on the screen. What passes goes to the timer and to the stock text in one shared
 * text style.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Timer } from "../../../kit/Timer";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { useFlurraDealIsLocked } from "../../useFlurraDealIsLocked";
import { getPercentLeft } from "./percentLeft";

export interface DealProps {
  /** How many there were, and how many are left. */
  gross?: number;
  net?: number;
  /** Missing for a deal that is open. */
  dealStarts?: string;
  expires?: string;
  fontSize?: number;
  hideClaimText?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The limit is included: 10 left of 100 is told in units, 11 left as 11 per cent.
 */
const few = 10;

const stockText = (gross: number, net: number): string =>
  net >= 1 && net <= few
    ? I18n.t("offer_units_left", { units_left: net })
    : I18n.t("offer_percent_left", { percent_left: getPercentLeft(gross, net) });

/** How long a running deal lasts, and how much of it is left. */
export function Deal({ gross = 0, net = 0, dealStarts = "", expires, hideClaimText, ...props }: DealProps) {
  // Stands before the early return because a hook has to run on every render.
  const isLocked = useFlurraDealIsLocked(dealStarts, gross, net);
  // Counts that weren't given default to 0, so they hide the pill just as a sold-out deal does.
  if (isLocked || !(gross > 0 && net > 0) || !expires) return null;
  // A size from the caller wins over the one chosen by screen width: 9 up to 320, 10 above.
  const fontSize = props.fontSize ?? (ThemeManager.metrics.screenWidth() <= 320 ? 9 : 10);
  const text = [styles.text, { fontSize }];
  return (
    <View style={[styles.pill, props.style]}>
      <Image source={ThemeManager.icons.dealTimer()} style={styles.icon} />
      <Timer expiry={expires} only2Units textStyle={text} />
      {hideClaimText ? null : (
        <>
          <View style={styles.dot} />
          <Text style={text}>{stockText(gross, net)}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: "$charcoalGreyColor",
  },
  icon: { width: 16, height: 16, tintColor: "$whiteColor" },
  text: { ...ThemeManager.styles.semiboldTextStyle(), color: "$whiteColor" },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: "$whiteColor" },
});
