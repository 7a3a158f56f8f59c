import { type ReactNode, useSyncExternalStore } from "react";
import { AppState } from "react-native";
import { StatusBar } from "../navigation";
import { control } from "../ports/control";
import "./launcher.css";

let isAway = false;
/** From the first time on: drawing it costs the start more than it seems. */
let hasBeenAway = false;

const subscribe = (listener: () => void) => {
  const { remove } = AppState.addEventListener("change", (state) => {
    // A page that nobody looks at is in the background too, but nobody left the app.
    isAway = state === "background" && !document.hidden;
    hasBeenAway ||= isAway;
    listener();
  });
  return remove;
};

/** The phone's home screen, which is what remains when the app is left. */
export function Launcher({ children }: { children: ReactNode }) {
  const away = useSyncExternalStore(subscribe, () => isAway);
  return (
    <div className="launcher" data-away={away || undefined}>
      {hasBeenAway && <Home isSeen={away} />}
      <div className="launcher-app" inert={away} aria-hidden={away || undefined}>
        {children}
      </div>
    </div>
  );
}

function Home({ isSeen }: { isSeen: boolean }) {
  return (
    <div className="launcher-home" inert={!isSeen} aria-hidden={!isSeen}>
      <p className="launcher-date">
        {new Date().toLocaleDateString("en-GB", { weekday: "long", day: "numeric", month: "long" })}
      </p>
      <button type="button" className="launcher-icon" onClick={() => control.foreground()}>
        <svg viewBox="0 0 32 32" aria-hidden="true">
          <path d="M9 9h14v3L14 20h9v3H9v-3l9-8H9z" />
        </svg>
        zarn
      </button>
      <p className="launcher-hint">The app is in the background</p>
      <StatusBar options={{ statusBar: { style: "light" } }} />
    </div>
  );
}
