/*
 * Offers a tip for the rider after the order and tells what became of an earlier one. The two
 * parts are independent: the offer needs both permission and tip details, the status needs only a
 * message, and they can appear together. Choosing an amount doesn't pay anything here but opens
 * the tip screen, which receives the chosen option and the callback for later changes to the
 * order.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { InstantPostOrderTipStatus } from "../../instantConstants";
import type { InstantPostOrderTip, InstantPostOrderTipOption } from "../../tips/InstantPostOrderTip";
import type { InstantRiderData } from "../InstantOrderTrackingData";
import type { InstantRiderDetailsProps } from "./InstantRiderDetails";

interface Props extends InstantRiderDetailsProps {
  rider: InstantRiderData;
  /**
   * Side space already settled by the parent, so it is required here. It is applied to each part
   * rather than around them all, which lets the row of amounts scroll from edge to edge.
   */
  padding: number;
}

/** A tip can be given after the order, too. What became of it is told here. */
export function RiderTipInfo(props: Props) {
  const { rider, padding } = props;
  // Missing tip details become an empty object, so the count of keys below gives 0 instead of
  // throwing.
  const { tipStatusMsg, isPostOrderTipAllowed, postOrderTipDetails: tip = {} } = rider;
  const isOffered = Object.keys(tip).length > 0;
  // Stops only when there is neither a message nor permission. With permission but no details and
  // no message, the code goes on, yet each of the three parts below is skipped, so not even the
  // dividing line is drawn. With a message alone, the line and the status appear.
  if (!tipStatusMsg && !isPostOrderTipAllowed) return null;
  return (
    <>
      {isOffered || tipStatusMsg ? <View style={[styles.line, { marginHorizontal: padding }]} /> : null}
      {isPostOrderTipAllowed && isOffered ? <TipOffer {...props} tip={tip} /> : null}
      {tipStatusMsg ? (
        <View aria-live="polite" style={{ paddingHorizontal: padding }}>
          <TipStatus {...rider} />
        </View>
      ) : null}
    </>
  );
}

/**
 * Shows the amounts as a row that scrolls sideways. On the tracking page the row's side padding is
 * 24 instead of the theme's edge spacing, as the later style in the array wins. Each amount serves
 * as its button's key, so two options with the same amount would clash.
 */
function TipOffer({ tip, padding, isTracking = false, ...props }: Props & { tip: InstantPostOrderTip }) {
  const { title, subtitle } = tip;
  // Opens the tip screen with the pressed option already selected. It also gets this screen's
  // navigator as parentNavigator, next to whatever navigator the overlay has itself, and
  // isTracking, which is false unless the caller sets it.
  const showTipDriverScreen = (selectedDriverTipOption: InstantPostOrderTipOption) =>
    void oneAtATime(props.navigator).showOverlay({
      screen: "zarn.InstantPostOrderTipScreen",
      passProps: {
        postOrderTipDetails: tip,
        orderNr: props.orderNr,
        selectedDriverTipOption,
        isTracking,
        title,
        subtitle,
        onPostOrderTipScreenUpdated: props.onPostOrderTipScreenUpdated,
        poTipPaymentMethodConfigs: props.poTipPaymentMethodConfigs,
        parentNavigator: props.navigator,
      },
    });
  return (
    <View style={styles.offer}>
      <View style={[styles.texts, { paddingHorizontal: padding }]}>
        <Text allowFontScaling style={styles.title}>
          {title}
        </Text>
        <Text allowFontScaling style={styles.text}>
          {subtitle}
        </Text>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.options, isTracking && styles.trackedOptions]}
      >
        {present(tip.tipOptions).map((option) => (
          <Touchable
            key={option.amount}
            accessibilityLabel={undefined}
            onPress={() => showTipDriverScreen(option)}
            style={styles.option}
          >
            <View style={styles.amount}>
              <Text style={styles.amountText}>{option.text}</Text>
              {option.icon ? <StaticImage url={option.icon} width={20} /> : null}
            </View>
            {option.isMostPopular ? (
              <Text style={styles.popular}>{I18n.t("instant_most_popular_tip_amount")}</Text>
            ) : null}
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Gets the whole rider record spread into it, but reads just the three tip fields.
 */
function TipStatus({ tipStatus, tipStatusColor, tipStatusMsg }: InstantRiderData) {
  // Comes last in the style lists, so a colour from the server overrides the default one. Without
  // it, null leaves the default in place.
  const colour = tipStatusColor ? { color: tipStatusColor } : null;
  // Every status but FAILED, a missing one included, is plain bold text. A failure gets a tinted
  // box with a warning icon beside the message.
  if (tipStatus !== InstantPostOrderTipStatus.FAILED) {
    return (
      <Text allowFontScaling style={[styles.status, colour]}>
        {tipStatusMsg}
      </Text>
    );
  }
  return (
    <View style={styles.failure}>
      <Image source={ThemeManager.icons.instantTipError()} style={styles.warning} />
      <Text allowFontScaling style={[styles.text, styles.failureText, colour]}>
        {tipStatusMsg}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: "$instantProductBoxBorderGray" },
  offer: { gap: 12 },
  texts: { gap: 2 },
  title: { fontSize: 15, fontWeight: "bold", color: "$instantCTAColor" },
  text: { fontSize: 14, lineHeight: 20, color: "$instantGrayColor" },
  options: { gap: 16, paddingHorizontal: "$edgeSpacing" },
  trackedOptions: { paddingHorizontal: 24 },
  option: {
    minWidth: 72,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: "$instantProductBoxBorderGray",
  },
  amount: { flexDirection: "row", alignItems: "center", gap: 6 },
  amountText: { fontSize: 14, fontWeight: "600", color: "$instantCTAColor" },
  popular: { fontSize: 9, lineHeight: 12, color: "$instantPrimaryColor" },
  status: { fontSize: 14, fontWeight: "bold", color: "$instantCTAColor" },
  failure: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 10,
    borderRadius: 4,
    backgroundColor: "#FFE6E5",
  },
  warning: { width: 16, height: 16 },
  failureText: { flex: 1 },
});
