/*
 * Lays out a heading, a line of text and a grid of two by two tiles, and leaves what a press does
 * to the caller. A callback from the props becomes the press handler of one tile. A tile is live
 * exactly when it has a handler, so leaving out a callback is what greys a tile out. Nothing is
 * stored between renders.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { HapticsView } from "../../kit/HapticsView";
import { Image, type ImageSource } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { colours } from "../shell/colours";
import { lightPress } from "../shell/haptics";
import { ZURText } from "../shell/ZURText";

/**
 * The shop is the one action that may be missing. The other three callbacks are required, so their
 * tiles are live whenever the page is drawn.
 */
interface Props {
  /**
   * An empty string counts as missing here and in the subtitle, because || picks the fallback:
   * both undefined and "" give the translated default.
   */
  title?: string;
  subtitle?: string;
  gotoPelanto: () => void;
  gotoWatch: () => void;
  /** None while there is nothing to buy. */
  gotoMerch?: () => void;
  gotoFixtures: () => void;
}

/** What there is to do in the game. */
export function Tiles({ title, subtitle, gotoPelanto, gotoWatch, gotoMerch, gotoFixtures }: Props) {
  const { images } = ThemeManager;
  // Without gotoMerch the third tile takes the "coming soon" title but keeps its own text and
  // picture. The same missing value reaches the tile as its onPress, so the title and the disabled
  // look can't disagree.
  return (
    <View style={styles.grid}>
      <ZURText accessibilityRole="header" style={styles.heading}>
        {title || I18n.t("zur_homepage_title")}
      </ZURText>
      <ZURText style={styles.subheading}>{subtitle || I18n.t("zur_homepage_text")}</ZURText>
      <View style={styles.row}>
        <Tile
          title={I18n.t("zur_play_pelanto")}
          text={I18n.t("zur_play_pelanto_text")}
          image={images.zurPlayLogo()}
          onPress={gotoPelanto}
        />
        <Tile
          title={I18n.t("zur_watch_highlights")}
          text={I18n.t("zur_watch_highlights_text")}
          image={images.zurWatchVideos()}
          onPress={gotoWatch}
        />
      </View>
      <View style={styles.row}>
        <Tile
          title={I18n.t(gotoMerch ? "zur_shop_merch" : "zur_coming_soon")}
          text={I18n.t("zur_shop_merch_text")}
          image={images.zurShopMerch()}
          onPress={gotoMerch}
        />
        <Tile
          title={I18n.t("zur_follow_fixtures")}
          text={I18n.t("zur_follow_fixtures_text")}
          image={images.zurFollowFixtures()}
          onPress={gotoFixtures}
        />
      </View>
    </View>
  );
}

interface TileProps {
  title: string;
  text: string;
  image: ImageSource;
  /** A tile without one is disabled. */
  onPress?: () => void;
}

/**
 * The gradient comes first so that the content and the band are painted over it. The touchable
 * gets no label of its own: the tests find a tile by the title drawn inside it.
 */
function Tile({ title, text, image, onPress }: TileProps) {
  // Worked out from the handler rather than passed in, so no tile can look live and do nothing. It
  // goes to the haptics wrapper as well as to the touchable, and it also fades the content and
  // turns the band grey.
  const isDisabled = !onPress;
  return (
    <View style={styles.place}>
      <HapticsView hapticsStyle={lightPress()} disabled={isDisabled}>
        <Touchable accessibilityLabel={undefined} disabled={isDisabled} onPress={onPress} style={styles.tile}>
          <platform.views.Gradient
            colors={["#11221B", "#191C1A"]}
            start={{ x: 0, y: 0 }}
            end={{ x: 0, y: 1 }}
            style={fill}
          />
          <View style={[styles.content, isDisabled && styles.faded]}>
            <Image source={image} resizeMode="contain" style={styles.image} />
            <ZURText numberOfLines={2} style={styles.text}>
              {text}
            </ZURText>
          </View>
          <View style={[styles.band, isDisabled && styles.greyBand]}>
            <ZURText numberOfLines={1} style={styles.title}>
              {title}
            </ZURText>
          </View>
        </Touchable>
      </HapticsView>
    </View>
  );
}

/**
 * Both tiles of a row share its width equally through flex, but the height is fixed at 200. The
 * band takes 36 of it, one line of 18 with 9 above and below, which leaves 164 for the content.
 * The picture, the gap and two lines of text need 100 + 6 + 36 = 142, so a third line would no
 * longer fit.
 */
const styles = StyleSheet.create({
  grid: { gap: 12, padding: 16 },
  heading: { fontSize: 32, lineHeight: 40, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  subheading: { marginBottom: 8, fontSize: 18, lineHeight: 26, textAlign: "center", color: colours.quiet },
  row: { flexDirection: "row", gap: 12 },
  place: { flex: 1 },
  tile: { height: 200, borderRadius: 16, overflow: "hidden" },
  content: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 8 },
  faded: { opacity: 0.5 },
  image: { width: "80%", height: 100 },
  text: { marginTop: 6, fontSize: 13, lineHeight: 18, textAlign: "center", color: "$whiteColor" },
  band: { alignItems: "center", paddingVertical: 9, paddingHorizontal: 4, backgroundColor: "#2f5782" },
  greyBand: { backgroundColor: "#3A3A3A" },
  title: {
    fontSize: 13,
    lineHeight: 18,
    fontWeight: "bold",
    textTransform: "uppercase",
    color: "$whiteColor",
  },
});
