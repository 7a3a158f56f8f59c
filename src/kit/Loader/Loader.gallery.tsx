/*
 * Shows the loader at its standard size, at 16, and within the activity indicator screen.
 */
import { View } from "react-native";
import { ActivityIndicatorScreen } from "../ActivityIndicatorScreen";
import type { Story } from "../gallery";
import { Loader } from "./Loader";

export default {
  title: "Loader",
  states: [
    { name: "Standard", render: () => <Loader /> },
    { name: "Small", render: () => <Loader size={16} /> },
    {
      name: "ActivityIndicatorScreen",
      // The box gives the screen a fixed height to fill within the gallery.
      render: () => (
        <View style={{ height: 120 }}>
          <ActivityIndicatorScreen />
        </View>
      ),
    },
  ],
} satisfies Story;
