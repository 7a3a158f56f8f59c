/*
 * Shows a single membership message on a coloured row, which leads to the membership's address if
 * the restaurant has one. The same message is drawn and passed to `goToVipUrl` as the text that
 * was tapped.
 */
import { platform } from "../../../../platform";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodRestaurantData } from "../../FoodRestaurantData";
import { goToVipUrl } from "../../vip/goToVipUrl";

/** What the membership would save, or saves, at this restaurant. */
export function VIPRow({ restaurant }: { restaurant: FoodRestaurantData }) {
  const { vipNudgeMessage, vipInfoMessage, vipNudgeUrl } = restaurant;
  // `||` rather than `??`: an empty nudge also gives way to the other message. With both there,
  // the nudge wins.
  const message = vipNudgeMessage || vipInfoMessage;
  if (!message) return null;
  // The fallback for the address isn't used in a tap, as the row is disabled without one.
  const open = () => goToVipUrl({ source: "page_outlet", text: message }, vipNudgeUrl ?? "");
  return (
    <Touchable accessibilityLabel={undefined} onPress={open} disabled={!vipNudgeUrl} style={styles.row}>
      <platform.views.Gradient
        colors={["#FDF9CF", "#FCE2E8"]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={fill}
      />
      <HtmlView value={message} style={styles.text} />
      {vipNudgeUrl ? <Image source={ThemeManager.icons.arrowRightBlack()} style={styles.arrow} /> : null}
    </Touchable>
  );
}

/**
 * `overflow` cuts the gradient, which fills the row, to the rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 44,
    marginHorizontal: "$edgeSpacing",
    marginVertical: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    overflow: "hidden",
    borderRadius: 10,
  },
  text: { flex: 1 },
  arrow: { width: 12, height: 12, marginStart: 8 },
});
