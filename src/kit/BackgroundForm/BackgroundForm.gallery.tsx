/*
 * Shows the form's background in the gallery with a title and one button, using the gallery's own
 * navigator in place of a real screen's.
 */
import { View } from "react-native";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { PrimaryButton } from "../PrimaryButton";
import { BackgroundForm } from "./BackgroundForm";

export default {
  title: "BackgroundForm",
  isWide: true,
  states: [
    {
      name: "With a title",
      // The fixed height gives the form a frame, and what reaches beyond it is cut off.
      render: () => (
        <View style={{ height: 420, overflow: "hidden" }}>
          <BackgroundForm navigator={galleryNavigator()} title="Welcome back">
            <PrimaryButton title="Sign in" onPress={() => undefined} />
          </BackgroundForm>
        </View>
      ),
    },
  ],
} satisfies Story;
