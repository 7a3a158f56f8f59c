/*
 * Lets the customer choose a tip for the rider and sends it with `setRiderTipRequest`; the tip
 * shown is the one in the session data, not a local choice. The country picks the amounts, and the
 * settings can add a seasonal background, icon and chip style. Collected orders have no such
 * section, and with cash on delivery it stays visible but blocked.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { TipRow } from "../../../../src/delivery/TipRow";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { RequestState } from "../../../../src/store/states";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { setRiderTipRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/** In the shop's money, which is worth less in Egypt. */
const riderTips = [0, 3, 5, 10, 15, 20];
/**
 * In both lists 0 comes first, which is the choice of no tip.
 */
const riderTipsInEgypt = [0, 10, 20, 30, 50, 100];

/** Where a gradient at so many degrees begins and ends. */
const along = (degrees: number) => {
  // Half the cosine and sine are taken off the centre for the start and added for the end. At 45
  // degrees both halves are about 0.354, so the line runs from (0.146, 0.146) to (0.854, 0.854);
  // at 8 degrees it is nearly level, from (0.005, 0.43) to (0.995, 0.57).
  const [x, y] = [Math.cos, Math.sin].map((part) => part((degrees * Math.PI) / 180) / 2) as [number, number];
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
};

const seasons = {
  ramadan: {
    // Called at render, so the icon comes from the theme as it is then and not as it was when the
    // module loaded.
    icon: () => ThemeManager.icons.foodRamadanCrescent(),
    gradient: { colors: ["#5c88da02", "#5c88da34"], locations: [0.5, 1], ...along(45) },
  },
  summer: {
    icon: () => ThemeManager.icons.foodSummerSun(),
    gradient: { colors: ["#fae8c9", "#fef6e6"], locations: [0, 0.5], ...along(8) },
  },
};

function useSeason() {
  // Without the test or its config there is no season, and the section keeps its plain look.
  const config = useAppSelector(({ settings }) => settings.abTests.food_tips?.config);
  // Ramadan wins if both flags are set.
  if (config?.ramadan_tips) return seasons.ramadan;
  return config?.summer_tips ? seasons.summer : undefined;
}

/** What the rider gets on top. Who pays at the door gives it there. */
export function RiderTip({ checkout }: CheckoutPartProps) {
  const { data, requestState, selectedPaymentMethod } = useCheckoutState(checkout);
  const season = useSeason();
  const isEgypt = useAppSelector(({ settings }) => settings.country.code === "EG");
  // Comes after the hooks, which must run in the same order even when the customer switches to
  // collecting.
  if (data?.deliveryType === "self_pickup") return null;
  // Passed on to the section, the tip row and the header, so that all three agree.
  const isBlocked = selectedPaymentMethod === PaymentMethods.COD;
  // A season shows the header even without a message; the empty text still stretches and keeps the
  // icon at the far end.
  const { tipDisclaimerMessage } = data?.generated ?? {};
  return (
    <Section title={I18n.t("food_rider_tip")} isDisabled={isBlocked}>
      <View style={season && styles.season}>
        {season ? <platform.views.Gradient {...season.gradient} style={fill} /> : null}
        {season || tipDisclaimerMessage ? (
          <View style={[styles.header, isBlocked && styles.blocked]}>
            <Text style={styles.disclaimer}>{tipDisclaimerMessage}</Text>
            {season ? <Image source={season.icon()} resizeMode="contain" style={styles.icon} /> : null}
          </View>
        ) : null}
        <TipRow
          title={I18n.t("food_rider_tip")}
          tips={isEgypt ? riderTipsInEgypt : riderTips}
          tip={amountOf(data?.orderRiderTip)}
          onChange={(tip) => setRiderTipRequest(checkout, tip)}
          isBusy={requestState === RequestState.LOADING}
          isBlocked={isBlocked}
          description={I18n.t("food_rider_tip_description")}
          chipStyle={season && styles.seasonalChip}
        />
      </View>
    </Section>
  );
}

/**
 * The white chips stand out from the gradient, which fills the season's box behind them.
 */
const styles = StyleSheet.create({
  season: { paddingVertical: 14 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginBottom: 10,
    paddingHorizontal: "$edgeSpacing",
  },
  blocked: { opacity: 0.3 },
  disclaimer: { flex: 1, fontSize: 14, color: "$foodChineseBlack" },
  icon: { width: 28, height: 28 },
  seasonalChip: { borderRadius: 20, backgroundColor: "$whiteColor" },
});
