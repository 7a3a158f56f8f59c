/**
 * Gives types to `react-native-web` and to some of its inner modules, which are imported by their
 * path under `dist`. The package itself and both `Animated` implementations borrow the types of
 * `react-native`; the rest is declared by hand.
 */
declare module "react-native-web" {
  export * from "react-native";
}

declare module "react-native-web/dist/exports/StyleSheet/preprocess" {
  export function createTransformValue(transform: readonly object[]): string;
}

declare module "react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation" {
  import { Animated } from "react-native";
  export default Animated;
}

declare module "react-native-web/dist/vendor/react-native/Animated/AnimatedMock" {
  import { Animated } from "react-native";
  export default Animated;
}

declare module "react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps" {
  // `onChange` is handed nothing, so its receiver has to read the new values through the getters.
  export default class AnimatedProps {
    constructor(props: object, onChange: () => void);
    __attach(): void;
    __detach(): void;
    __getValue(): object;
    /** Only what is animated. */
    __getAnimatedValue(): { style?: { transform?: readonly object[]; opacity?: number } };
  }
}
