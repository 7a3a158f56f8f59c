/*
 * Draws a banner of HTML text between two optional pictures, over an optional background. While
 * the background loads, a skeleton lies over the whole banner; the image's load end takes it away.
 * A press hands the row, its link and the page's context to the shared press handler.
 */
import { memo, useState } from "react";
import { View } from "react-native";
import { HtmlView } from "../../../kit/HtmlView";
import { Image } from "../../../kit/Image";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { Frame } from "../../CmsPage";
import { ModuleHelper } from "../../ModuleHelper";
import { EmptyRow } from "../../ModuleWrapper";
import type { LinkContext } from "../../moduleTable";
import { Skeleton } from "./Skeleton";

export interface SavingsBanner extends Frame {
  /** HTML of paragraphs and bold words. */
  text?: string;
  startImageUrl?: string;
  endImageUrl?: string;
  bgImageUrl?: string;
  /**
   * Without a link the banner still shows, but can't be pressed.
   */
  linkUrl?: string;
}

interface VIPSavingsBannerModuleProps extends LinkContext {
  data: SavingsBanner;
}

/**
 * The box keeps its width of 72 without a picture, so the text stays in the middle when just one
 * end has one.
 */
const End = ({ imageUrl }: { imageUrl?: string }) => (
  <View style={styles.end}>
    {imageUrl ? <Image source={{ uri: imageUrl }} style={styles.picture} resizeMode="contain" /> : null}
  </View>
);

/** What members save. */
export const VIPSavingsBannerModule = memo(function VIPSavingsBannerModule({
  data,
  ...page
}: VIPSavingsBannerModuleProps) {
  const { text, startImageUrl, endImageUrl, bgImageUrl, linkUrl } = data;
  // Begins as loading only if there is a background to wait for; otherwise nothing would ever call
  // the load end, and the skeleton would stay over the text. The value is taken at the first
  // render.
  const [isLoading, setLoading] = useState(Boolean(bgImageUrl));
  // Text is the one part the banner can't do without: pictures alone, or an empty text, give an
  // empty row. This stands after the hook, so the order of hooks holds when the text comes or
  // goes.
  if (!text) return <EmptyRow />;
  return (
    <Touchable
      accessibilityLabel={undefined}
      activeOpacity={0.8}
      disabled={!linkUrl}
      onPress={() => ModuleHelper.handlePress({ ...page, item: data, linkUrl })}
      style={styles.banner}
    >
      {bgImageUrl ? (
        <Image
          source={{ uri: bgImageUrl }}
          style={styles.ground}
          resizeMode="cover"
          onLoadEnd={() => setLoading(false)}
        />
      ) : null}
      <End imageUrl={startImageUrl} />
      <View style={styles.text}>
        <HtmlView value={text} stylesheet={{ p: styles.paragraph, b: styles.bold }} />
      </View>
      <End imageUrl={endImageUrl} />
      {isLoading ? <Skeleton style={styles.ground} /> : null}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 72,
    marginHorizontal: "$edgeSpacing",
    overflow: "hidden",
    borderRadius: 4,
    backgroundColor: "$whiteColor",
  },
  ground: { position: "absolute", top: 0, start: 0, width: "100%", height: "100%" },
  end: { width: 72, alignItems: "center" },
  picture: { width: 48, height: 48 },
  text: { flex: 1, alignItems: "center", padding: 4 },
  paragraph: { fontSize: 16, textAlign: "center" },
  bold: { fontSize: 16, fontWeight: "700" },
});
