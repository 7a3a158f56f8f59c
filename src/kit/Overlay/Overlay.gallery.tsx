/*
 * Shows Overlay in the gallery as a sheet, as a pop-up, with more content than fits, and in a
 * state that can't be closed. Example gives each one a bounded box and a navigator that brings the
 * overlay back after it was dismissed.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { PrimaryButton } from "../PrimaryButton";
import { Text } from "../Text";
import { Overlay, type OverlayProps } from "./Overlay";

const content = () => (
  <Text style={{ padding: 24, lineHeight: 22 }}>
    Leave it at my door, please.{"\n"}
    اتركه عند الباب من فضلك.
  </Text>
);

const longContent = () => (
  <>
    {Array.from({ length: 12 }, (_, index) => (
      <View key={index}>{content()}</View>
    ))}
    <PrimaryButton title="Got it · حسنًا" onPress={() => undefined} />
  </>
);

function Example({ children = content, ...props }: Partial<OverlayProps>) {
  // An overlay leaves only once, so a mere render would not bring it back. The new round changes
  // the key, and React then mounts a fresh one.
  const [round, setRound] = useState(0);
  // It comes up again when it has left.
  const navigator = { ...galleryNavigator(), dismissOverlay: async () => setRound(round + 1) };
  // The props are spread after the navigator, so a story could pass its own.
  return (
    <View style={{ height: 260 }}>
      <Overlay key={round} navigator={navigator} {...props}>
        {children}
      </Overlay>
    </View>
  );
}

export default {
  title: "Overlay",
  states: [
    { name: "Sheet", render: () => <Example /> },
    { name: "Pop-up", render: () => <Example isPopup /> },
    { name: "More than there is room", render: () => <Example isPopup>{longContent}</Example> },
    { name: "Loading, must stay open", render: () => <Example isLoading canBeClosed={false} /> },
  ],
} satisfies Story;
