/*
 * Lays out the controls of the phone: platform and app actions in the head, forms and switches in
 * a column, and the events beside them. It carries out nothing itself but hands each action to
 * `device`. The app's state is the one thing subscribed to here; platform and settings are read
 * while rendering, so a change of theirs shows with the next render.
 */
import { useSyncExternalStore } from "react";
import { AppState, Platform } from "react-native";
import { settings } from "../react-native/settings";
import type { Device } from "./device";
import { Events } from "./Events";
import { LinkForm, NotificationForm } from "./forms";
import { Messages } from "./Messages";
import { Permissions } from "./Permissions";
import { Place } from "./Place";
import "./panel.css";

const subscribe = (listener: () => void) => {
  const { remove } = AppState.addEventListener("change", listener);
  return remove;
};

/**
 * Methods of `device` are passed on as bare callbacks, so they must work without `this`. Those
 * given straight to a button also receive the click event as an argument.
 */
export function Panel({ device }: { device: Device }) {
  // Every state other than "active" counts as away, "inactive" included, and turns the button into
  // the one that returns.
  const isAway = useSyncExternalStore(subscribe, () => AppState.currentState !== "active");
  // A setting without a value counts as off. The checkboxes are controlled by these two constants,
  // so a click shows only after a render has read the new value.
  const showsKeys = settings.get("showTextKeys") ?? false;
  const hasFirstGroceries = settings.get("firstGroceries") ?? false;
  return (
    <>
      <header className="panel-head">
        <h2>Device</h2>
        <fieldset className="panel-choice">
          <legend>Phone</legend>
          {(["ios", "android"] as const).map((os) => (
            <button
              key={os}
              type="button"
              aria-pressed={Platform.OS === os}
              onClick={() => Platform.OS !== os && device.setPlatform(os)}
            >
              {os === "ios" ? "iPhone" : "Android"}
            </button>
          ))}
        </fieldset>
        <div className="panel-actions">
          <button type="button" onClick={device.back}>
            {Platform.OS === "ios" ? "Swipe back" : "Back button"}
          </button>
          <button type="button" onClick={isAway ? device.foreground : device.background}>
            {isAway ? "Return to the app" : "Leave the app"}
          </button>
          <button type="button" onClick={device.restart}>
            Restart
          </button>
          <button type="button" onClick={device.reset} title="Deletes what the app has stored">
            Reinstall
          </button>
        </div>
      </header>
      <div className="panel-body">
        <div className="panel-controls">
          <LinkForm onOpen={device.openLink} />
          <NotificationForm onSend={device.notify} />
          <Messages />
          <Place onChange={device.setPosition} />
          <Permissions onChange={device.setPermission} />
          <section>
            <label className="panel-row">
              <span>Show keys in place of texts</span>
              <input type="checkbox" checked={showsKeys} onChange={() => device.showTextKeys(!showsKeys)} />
            </label>
            <label className="panel-row">
              <span>Groceries as they were first</span>
              <input
                type="checkbox"
                checked={hasFirstGroceries}
                onChange={() => device.setFirstGroceries(!hasFirstGroceries)}
              />
            </label>
          </section>
        </div>
        <Events />
      </div>
    </>
  );
}
