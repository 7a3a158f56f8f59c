import { View } from "react-native-web";
// The package's own `Animated` brings its lists along.
import AnimatedImplementation from "react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation";
import AnimatedMock from "react-native-web/dist/vendor/react-native/Animated/AnimatedMock";
import { createAnimatedComponent } from "./createAnimatedComponent";
import { Image } from "./Image";
import { ScrollView } from "./ScrollView";
import { Text } from "./Text";

/** Animations take no time in tests. */
const WebAnimated = process.env.NODE_ENV === "test" ? AnimatedMock : AnimatedImplementation;

type Start = (value: unknown, config: object) => unknown;

/** The app asks for the phone's own driver, whose absence a browser would be told of each time. */
const inScript = <Animate>(animate: Animate): Animate =>
  ((value: unknown, config: object) =>
    (animate as Start)(value, { ...config, useNativeDriver: false })) as Animate;

export const Animated = {
  ...WebAnimated,
  timing: inScript(WebAnimated.timing),
  spring: inScript(WebAnimated.spring),
  decay: inScript(WebAnimated.decay),
  event: inScript(WebAnimated.event),
  createAnimatedComponent,
  Image: createAnimatedComponent(Image),
  ScrollView: createAnimatedComponent(ScrollView),
  Text: createAnimatedComponent(Text),
  View: createAnimatedComponent(View),
};
