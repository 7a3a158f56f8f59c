/*
 * Shows a full row with an icon, a text and a chevron, built on `ZURButton`, which brings the
 * haptics and the horizontal direction.
 */
import { Image, type ImageSource } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { colours } from "./colours";
import { ZURButton } from "./ZURButton";
import { ZURText } from "./ZURText";

interface Props {
  icon: ImageSource;
  /**
   * Passed on as a child and not as the button's `title`, so it takes the styles from here and not
   * the button's title style.
   */
  text: string;
  onPress: () => void;
}

/** The way to another page. */
export const LinkRow = ({ icon, text, onPress }: Props) => (
  <ZURButton onPress={onPress} style={styles.row}>
    <Image source={icon} style={styles.icon} />
    <ZURText style={styles.text}>{text}</ZURText>
    <Image source={ThemeManager.icons.zurChevronRight()} style={styles.arrow} />
  </ZURButton>
);

/**
 * `flex: 1` on the text takes the width that is left, which keeps the chevron at the end of the
 * row.
 */
const styles = StyleSheet.create({
  row: { minHeight: 56, gap: 12, borderBottomWidth: 1, borderColor: colours.line },
  icon: { width: 24, height: 24 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: "$whiteColor" },
  arrow: { width: 16, height: 16 },
});
