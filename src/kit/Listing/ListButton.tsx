import type { ReactNode } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { HapticsView } from "../HapticsView";

/** A button under a list, which is felt when it is pressed. */
export function ListButton(props: { style: StyleProp<ViewStyle>; isQuiet?: boolean; children: ReactNode }) {
  const hapticsStyle = Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_MEDIUM : AndroidHapticsStyles.CONFIRM;
  return (
    <View style={props.style}>
      <HapticsView hapticsStyle={hapticsStyle} disabled={props.isQuiet} style={{ flexGrow: 1 }}>
        {props.children}
      </HapticsView>
    </View>
  );
}
