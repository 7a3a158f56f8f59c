/*
 * Centres a picture, a bold message and an optional second line in the room that the parent gives.
 * The picture is looked up by name through findIcon, so callers pass a string and not an image.
 */
import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { findIcon } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

export interface HTEmptyListProps {
  msg: string;
  /**
   * Absent or empty, its Text isn't drawn at all, so the gap of the container leaves no blank
   * space for it.
   */
  subMsg?: string;
  /** The name of an icon; one that there isn't leaves the texts alone. */
  imageSources?: string;
}

/** A screen that has nothing to list. */
export const HTEmptyList = ({ msg, subMsg, imageSources }: HTEmptyListProps) => (
  <View style={styles.container}>
    <Image source={findIcon(imageSources)} />
    <Text allowFontScaling style={styles.message}>
      {msg}
    </Text>
    {subMsg ? (
      <Text allowFontScaling style={styles.subMessage}>
        {subMsg}
      </Text>
    ) : null}
  </View>
);

/**
 * The container grows to fill its parent, which is what puts the content in the middle of a
 * screen.
 */
const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: HTSpacing.level4,
    width: "100%",
    height: "100%",
    padding: HTSpacing.level12,
  },
  message: {
    marginTop: HTSpacing.level6,
    color: HTColors.fontPrimary,
    fontSize: HTFontSizes.level12,
    fontWeight: "bold",
    textAlign: "center",
  },
  subMessage: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level8, textAlign: "center" },
});
