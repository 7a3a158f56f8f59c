/*
 * Shows the header in a box too low for it: the picture's 277 and the spacing of 65 exceed the
 * 280, so the picture and its offsets have to shrink.
 */
import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { Text } from "../Text";
import { ScalableHeaderView } from "./ScalableHeaderView";

export default {
  title: "ScalableHeaderView",
  isWide: true,
  states: [
    {
      name: "On a short screen",
      // The header fills its parent, so this fixed height is what makes the screen short.
      render: () => (
        <View style={{ height: 280 }}>
          <ScalableHeaderView
            imageSource={ThemeManager.images.dailyNotify()}
            imageHeight={277}
            imageBackgroundColor={ThemeManager.colors.yellowColor()}
            imageBackgroundBottomOffset={30}
            imageTopSpacing={65}
          >
            <Text style={{ padding: 24, fontSize: 18, fontWeight: "bold" }}>We are coming to you soon</Text>
          </ScalableHeaderView>
        </View>
      ),
    },
  ],
} satisfies Story;
