/*
 * Draws one suggested restaurant as a pressable row: a picture, its name and, below that, either a
 * message about its hours or the facts of its delivery. `OutletRow` works out once whether the
 * outlet is open, and that answer decides the dimming, the colour of the name and whether
 * `Details` is drawn at all. `Details` writes the time and the tag, then hands the same outlet to
 * `Delivery`, which picks a single text from several candidates. The rows keep no state; apart
 * from the outlet, they read just the membership mark from the settings in the store.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { isOutletOpen } from "../../../../src/kit/FoodRestaurantBox";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { toAmount } from "../../../../src/utils/toAmount";
import type { SuggestedOutlet } from "../FoodSuggestion";

/** What a member pays, or everybody. */
function Delivery({ outlet }: { outlet: SuggestedOutlet }) {
  const { isVip, vipMsg, delivery } = outlet;
  // The settings may lack the whole `vip` map or this one key. Then `mark` is undefined and a
  // member's row goes without the picture but keeps its text.
  const mark = useAppSelector(({ settings }) => {
    const marks = settings.miscConfig.vip as Record<string, string | undefined> | undefined;
    return marks?.["vip-logo-medium"];
  });
  // `||` rather than `??`, so that an empty message gives way to the tag and an empty tag to the
  // fee. A fee of 0 still gets its price, because it is compared with undefined below and not
  // tested for truth.
  const text = vipMsg || delivery?.tag;
  // An unknown fee is not a free delivery.
  const fee = toAmount(delivery?.fee);
  return (
    <View style={styles.line}>
      {isVip && mark ? <Image source={mark} resizeMode="contain" style={styles.mark} /> : null}
      <Text style={styles.quiet} numberOfLines={1}>
        {text ||
          (fee !== undefined && (
            <>
              {I18n.t("food_delivery_fee")} <Price price={fee} isCompact style={styles.quiet} />
            </>
          ))}
      </Text>
    </View>
  );
}

/**
 * The dot stands just between two texts that are both there: a time of "25-35" without a tag ends
 * after the unit, and a tag alone starts the line. With neither, the whole line goes, so it takes
 * up no gap.
 */
function Details({ outlet }: { outlet: SuggestedOutlet }) {
  const { delivery, tag } = outlet;
  const time = delivery?.time ? `${delivery.time} ${I18n.t("food_delivery_range_mins")}` : "";
  return (
    <>
      {time || tag ? (
        <Text style={styles.quiet} numberOfLines={2}>
          {time}
          {time && tag ? " · " : ""}
          <Text style={styles.tag}>{tag}</Text>
        </Text>
      ) : null}
      <Delivery outlet={outlet} />
    </>
  );
}

/** A restaurant among the suggestions. */
export function OutletRow({ outlet, onPress }: { outlet: SuggestedOutlet; onPress: () => void }) {
  const { name, bannerImageKey, operatingMsg } = outlet;
  // A message takes the place of the details even while the outlet is open, so delivery facts need
  // both an open outlet and no `operatingMsg`.
  const isOpen = isOutletOpen(outlet);
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.row}>
      <View style={styles.picture}>
        <ImageCDN imageKey={bannerImageKey} type="foodOutletBanner" resizeMode="cover" style={fill} />
        {isOpen ? null : <View style={[fill, styles.dim]} />}
      </View>
      <View style={styles.texts}>
        <HtmlView
          value={name}
          nodeComponentProps={{ numberOfLines: 2 }}
          stylesheet={{ p: isOpen ? styles.name : styles.closedName }}
        />
        {operatingMsg ? <Text style={styles.quiet}>{operatingMsg}</Text> : null}
        {isOpen && !operatingMsg ? <Details outlet={outlet} /> : null}
      </View>
    </Touchable>
  );
}

/**
 * Shared by the open and the closed name, so that both take the same space. It has to stand above
 * `styles`, which spreads it while the module loads. Inside `OutletRow`, `name` is the outlet's
 * own.
 */
const name = { fontSize: "$appFontBody", lineHeight: 21 } as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  picture: {
    width: 88,
    height: 66,
    overflow: "hidden",
    borderRadius: 10,
    backgroundColor: "$foodLightGray",
  },
  dim: { backgroundColor: "rgba(23, 24, 29, 0.5)" },
  texts: { flex: 1, gap: 3 },
  name: { ...name, color: "$foodChineseBlack" },
  closedName: { ...name, color: "$foodSlateGray" },
  line: { flexDirection: "row", alignItems: "center", gap: 4 },
  mark: { width: 52, height: 16 },
  quiet: { flexShrink: 1, fontSize: 13, color: "$foodSlateGray" },
  tag: { fontSize: 13, fontWeight: "600", color: "$accentColor" },
});
