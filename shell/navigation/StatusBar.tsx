/*
 * Draws a phone's status bar and home indicator as plain markup, at the height that `insets.top`
 * gives. The clock's text is state of its own that a timer renews, while the options of the screen
 * in front decide the style, the background and whether the bar is hidden. Where `insets.top` is
 * 0, nothing is drawn, not even the home indicator.
 */
import { memo, useEffect, useState } from "react";
import { Platform } from "react-native";
import type { ScreenOptions } from "../../platform";
import { insets } from "./bars";

/** Not by the browser's formats for all countries: to load them for this alone would hold up the app's start. */
const timeNow = () => {
  const now = new Date();
  // Pads both parts to two digits, so five past nine reads "09:05".
  return [now.getHours(), now.getMinutes()].map((part) => `${part}`.padStart(2, "0")).join(":");
};

function useTime(): string {
  const [time, setTime] = useState(timeNow);
  useEffect(() => {
    // A tick within the same minute sets an equal string, which React takes as no change. The
    // clock may lag behind by about ten seconds.
    const timer = setInterval(() => setTime(timeNow()), 10_000);
    return () => clearInterval(timer);
  }, []);
  return time;
}

/** The phone's status bar in the colours that the screen in front asks for, and the home indicator. */
export const StatusBar = memo(function StatusBar({ options }: { options: ScreenOptions }) {
  const { statusBar, topBar } = options;
  const time = useTime();
  // Must stay below `useTime`: React needs the same hooks on every render.
  if (insets.top === 0) return null;
  // A visible top bar, or a screen drawn behind the status bar, leaves the background unset here.
  const hasOwnColour = Platform.OS === "android" && topBar?.visible === false && !statusBar?.drawBehind;
  return (
    <div className="nav-phone" aria-hidden data-style={statusBar?.style ?? "dark"} dir="ltr">
      <div
        className="nav-status-bar"
        hidden={statusBar?.visible === false}
        style={{ height: insets.top, background: hasOwnColour ? statusBar?.backgroundColor : undefined }}
      >
        <span>{time}</span>
        <i className="nav-camera" data-os={Platform.OS} />
        <svg viewBox="0 0 64 14" width="64" height="14" aria-hidden="true">
          <path d="M0 9h3v4H0zM5 7h3v6H5zM10 4h3v9h-3zM15 1h3v12h-3z" />
          <path d="M29 3c3 0 5.500 1.200 7.200 3l-1.500 1.600A8 8 0 0 0 29 5.300a8 8 0 0 0-5.700 2.300L21.800 6C23.500 4.200 26 3 29 3zm0 4.300c1.700 0 3.200.7 4.300 1.800L29 13.500l-4.300-4.400A6 6 0 0 1 29 7.300z" />
          <path
            fillRule="evenodd"
            d="M43 1h15a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H43a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3zm0 1.200A1.800 1.800 0 0 0 41.200 4v6A1.800 1.800 0 0 0 43 11.800h15a1.800 1.800 0 0 0 1.800-1.800V4A1.800 1.800 0 0 0 58 2.200zM43.500 3.500h12v7h-12z"
          />
        </svg>
      </div>
      <div className="nav-home-indicator" />
    </div>
  );
});
