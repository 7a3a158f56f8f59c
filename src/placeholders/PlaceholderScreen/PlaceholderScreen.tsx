/*
 * Turns a placeholder's description into a screen component. The way it opens decides the layout,
 * and whoever opened it decides where its one button leads.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Overlay } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import type { Placeholder } from "../screens";
import { ComingSoon } from "./ComingSoon";
import { goBack } from "./goBack";
import { styles } from "./styles";

interface Props extends ScreenProps {
  placeholder: Placeholder;
  /** Given by whoever waits for this screen before the app can go on. */
  renderApp?: () => void;
}

/**
 * renderApp goes first: while the app waits for this screen, the button has to let it go on
 * instead of closing something.
 */
function wayOn({ navigator, renderApp }: Props): [text: string, go: () => void] {
  if (renderApp) return ["placeholder_continue", () => renderApp()];
  return ["placeholder_back", () => void goBack(navigator)];
}

function PlaceholderScreen(props: Props) {
  const { area, opens } = props.placeholder;
  const [text, go] = wayOn(props);
  const content = (
    <ComingSoon area={area} message="placeholder_message">
      <PrimaryButton title={I18n.t(text)} onPress={go} style={styles.button} />
    </ComingSoon>
  );
  // Only an overlay needs its own frame; "pushed" and "modal" share the full screen below.
  if (opens === "overlay") {
    return (
      <Overlay navigator={props.navigator} hideCloseButton contentContainerStyle={styles.sheet}>
        {() => content}
      </Overlay>
    );
  }
  return (
    <View style={styles.screen}>
      <View style={styles.content}>{content}</View>
    </View>
  );
}

/**
 * Each call makes a new component type, so calling it during a render would mount the screen
 * afresh every time.
 */
export function createPlaceholder(placeholder: Placeholder): ScreenComponent {
  const screen: ScreenComponent = (props: ScreenProps) => (
    <PlaceholderScreen {...props} placeholder={placeholder} />
  );
  return screen;
}
