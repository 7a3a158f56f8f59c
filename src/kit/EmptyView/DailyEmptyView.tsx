/*
 * Lays out an empty view as a full-width column in which words and picture share the flexible
 * space and the button sits beneath them.
 */
import { View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { Image } from "../Image";
import type { LookProps } from "./LookProps";
import { Texts, WayOn } from "./parts";
import { styles } from "./styles";

/** The words come first, and the picture has the rest of the height. */
export function DailyEmptyView({ image, ...rest }: LookProps) {
  // The button gets the extra bottom margin only where the device requires a safe area.
  return (
    <View style={styles.daily}>
      <View style={styles.dailyColumn}>
        <Texts {...rest} titleStyle={styles.dailyTitle} messageStyle={styles.dailyMessage} />
        <Image source={image?.()} style={[styles.picture, styles.dailyPicture]} resizeMode="contain" />
      </View>
      <WayOn {...rest} style={[styles.dailyButton, SafeArea.isRequired() && styles.aboveSafeArea]} />
    </View>
  );
}
