/*
 * Wraps a button under a list in a HapticsView, with the effect chosen by platform. ClearAllButton
 * is one such button, which takes its cell and its look from the styles of the list around it.
 */
import type { ReactNode } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { Button } from "../Button";
import { HapticsView } from "../HapticsView";
import type { ListStyles } from "./listStyles";

/** A button under a list, which is felt when it is pressed. */
export function ListButton(props: { style: StyleProp<ViewStyle>; isQuiet?: boolean; children: ReactNode }) {
  // Whatever is not iOS takes the Android effect, the web included.
  const hapticsStyle = Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_MEDIUM : AndroidHapticsStyles.CONFIRM;
  return (
    <View style={props.style}>
      <HapticsView hapticsStyle={hapticsStyle} disabled={props.isQuiet} style={{ flexGrow: 1 }}>
        {props.children}
      </HapticsView>
    </View>
  );
}

interface ClearAllProps {
  styles: ListStyles;
  onPress: () => void;
  /**
   * Reaches the HapticsView only, as its disabled; the Button inside gets neither this flag nor
   * another onPress.
   */
  isQuiet?: boolean;
}

export const ClearAllButton = ({ styles, onPress, isQuiet }: ClearAllProps) => (
  <ListButton style={[styles.cell, styles.clearCell]} isQuiet={isQuiet}>
    <Button
      title={I18n.t("food_clear_all")}
      onPress={onPress}
      textStyle={styles.clearText}
      style={styles.fill}
    />
  </ListButton>
);
