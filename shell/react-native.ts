/** What the app imports as "react-native" in a browser. */
export * from "react-native-web";

import "./react-native/measure";
import "./react-native/controlKeys";

export { AccessibilityInfo } from "./react-native/AccessibilityInfo";
export { Alert } from "./react-native/Alert";
export { Animated } from "./react-native/Animated";
export { AppState } from "./react-native/AppState";
export { BackHandler } from "./react-native/backHandler";
export { Dimensions, useWindowDimensions } from "./react-native/Dimensions";
export { I18nManager } from "./react-native/I18nManager";
export { Image, ImageBackground } from "./react-native/Image";
export { Keyboard } from "./react-native/Keyboard";
export { Linking } from "./react-native/Linking";
export { Modal } from "./react-native/Modal";
export { Platform } from "./react-native/Platform";
export { RefreshControl } from "./react-native/RefreshControl";
export { ScrollView } from "./react-native/ScrollView";
export { StatusBar } from "./react-native/StatusBar";
export { Text } from "./react-native/Text";
export { TextInput } from "./react-native/TextInput";
export { ToastAndroid } from "./react-native/ToastAndroid";
export { Vibration } from "./react-native/Vibration";
