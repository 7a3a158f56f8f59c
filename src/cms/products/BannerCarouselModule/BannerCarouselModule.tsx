/*
 * Draws a band with an optional picture behind a horizontal strip of cards. A press passes the
 * card and its link, together with the page's link context, to `ModuleHelper.handlePress`. Without
 * banners nothing is drawn, not even the background.
 */
import { memo } from "react";
import { ScrollView, View } from "react-native";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { Frame, TrackingRecord } from "../../CmsPage";
import { ModuleHelper } from "../../ModuleHelper";
import type { LinkContext } from "../../moduleTable";

interface BannerCard {
  imageUrl: string;
  titleText: string;
  summaryText?: string;
  linkUrl: string;
  gapt?: TrackingRecord;
}

/** A band with a picture of its own behind small cards, which begin at the middle of the screen. */
export interface BannerBand extends Frame {
  bgImageUrl?: string;
  banners?: readonly BannerCard[];
}

/**
 * `memo` compares these props by identity, so a `data` object that is changed in place does not
 * redraw the band; pass a new one.
 */
interface BannerCarouselModuleProps extends LinkContext {
  data: BannerBand;
}

/** Small cards over a picture, which they leave half of in view. */
export const BannerCarouselModule = memo(function BannerCarouselModule({
  data,
  ...page
}: BannerCarouselModuleProps) {
  const { bgImageUrl, banners = [] } = data;
  if (banners.length === 0) return null;
  return (
    <View style={styles.band}>
      {bgImageUrl ? <Image source={{ uri: bgImageUrl }} style={styles.ground} resizeMode="cover" /> : null}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {banners.map((banner, index) => (
          <Touchable
            key={index}
            accessibilityLabel={undefined}
            activeOpacity={0.8}
            onPress={() => ModuleHelper.handlePress({ ...page, item: banner, linkUrl: banner.linkUrl })}
            style={styles.card}
          >
            <Image source={{ uri: banner.imageUrl }} style={styles.picture} resizeMode="cover" />
            <View style={styles.texts}>
              <Text style={[styles.text, styles.title]} numberOfLines={1}>
                {banner.titleText}
              </Text>
              {banner.summaryText ? (
                <Text style={styles.text} numberOfLines={1}>
                  {banner.summaryText}
                </Text>
              ) : null}
            </View>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
});

/**
 * The ground is taken out of the layout and drawn first, so the cards lie over it. The row's start
 * padding scrolls away with the cards: on a screen of 390 the first one begins at 195 and can then
 * move across the picture. Cards of 140 centred in a band of 170 leave 15 above and below. The
 * card's picture takes what the texts leave: 140 - 10 - 14 = 116 with a title alone, or 102 with a
 * summary, at normal text size.
 */
const styles = StyleSheet.create({
  band: { height: 170 },
  ground: { position: "absolute", top: 0, start: 0, width: "100%", height: "100%" },
  row: { alignItems: "center", gap: 10, paddingStart: "$screenWidth / 2", paddingEnd: "$edgeSpacing" },
  card: { width: 110, height: 140, overflow: "hidden", borderRadius: 10, backgroundColor: "$whiteColor" },
  picture: { flex: 1 },
  texts: { padding: 5 },
  text: { fontSize: 11, lineHeight: 14, textAlign: "center" },
  title: { fontSize: 12, fontWeight: "bold" },
});
