/*
 * Sets the language of dates and the ignored warnings, then starts the app.
 */
import dayjs from "dayjs";
import { LogBox } from "react-native";
import { App } from "./App";

dayjs.locale("en");
LogBox.ignoreLogs(["componentWillReceiveProps", "componentWillMount", "bridge.imageLoader", "Require cycle"]);
App.start();
