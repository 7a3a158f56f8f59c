/*
 * Gallery examples of the banner, with and without its close button.
 */
import { View } from "react-native";
import type { Story } from "../gallery";
import { SnackBar } from "./SnackBar";

const message = "This code has expired. Ask for a new one.";

export default {
  title: "SnackBar",
  states: [
    {
      name: "Plain",
      // The banner is positioned absolutely and takes up no room, so the box around it needs a
      // height.
      render: () => (
        <View style={{ height: 120 }}>
          <SnackBar isVisible message={message} />
        </View>
      ),
    },
    {
      name: "Can be closed",
      render: () => (
        <View style={{ height: 120 }}>
          <SnackBar isVisible message={message} dismissible />
        </View>
      ),
    },
  ],
} satisfies Story;
