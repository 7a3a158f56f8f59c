/*
 * Draws the tab button for tabs that the server describes. Press, label and layout handlers arrive
 * ready-made from `Tabs` in `touchable`, and only the looks are added here. While the tab is open,
 * the active picture lies over the usual one, which stays mounted.
 */
import { View } from "react-native";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { styles } from "./styles";
import type { TabButtonProps } from "./TabButton";
import type { CustomTab } from "./Tabs";

/** A round picture over its title, as the server describes it. */
export function CustomTabButton({ tab, title, isActive, touchable }: TabButtonProps & { tab: CustomTab }) {
  return (
    <Touchable {...touchable} style={styles.customTab}>
      <View style={[styles.picture, isActive && styles.activePicture]}>
        <Image source={tab.iconUrl} style={styles.fill} />
        {isActive && <Image source={tab.activeIconUrl} style={styles.fill} />}
      </View>
      <Text numberOfLines={1} style={[styles.customTitle, isActive && styles.activeTitle]}>
        {title}
      </Text>
    </Touchable>
  );
}
