/** What the app imports as "react-native" in a browser. */
export * from "react-native-web";
