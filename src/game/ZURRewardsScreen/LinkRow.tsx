import { Image, type ImageSource } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { colours } from "../shell/colours";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";
import { styles } from "./styles";

/** One of the pages about the game. */
export const LinkRow = ({
  icon,
  text,
  onPress,
}: {
  icon: ImageSource;
  text: string;
  onPress: () => void;
}) => (
  <ZURButton accessibilityLabel={text} onPress={onPress} style={own.row}>
    <Image source={icon} style={styles.icon} />
    <ZURText style={[styles.text, styles.grow]}>{text}</ZURText>
    <Image source={ThemeManager.icons.zurChevronRight()} style={styles.smallIcon} />
  </ZURButton>
);

const own = StyleSheet.create({
  row: { minHeight: 56, gap: 12, borderBottomWidth: 1, borderColor: colours.line },
});
