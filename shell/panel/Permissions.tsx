/*
 * Shows a select for each permission and hands a choice to `onChange`. What the selects show comes
 * from the platform's answers, not from the choice itself: they are asked for on mounting, every
 * two seconds and after each change.
 */
import { useCallback, useEffect, useState } from "react";
import { type PermissionName, type PermissionState, platform } from "../../platform";

const names: Record<PermissionName, string> = {
  location: "Location",
  notifications: "Notifications",
  contacts: "Contacts",
  camera: "Camera",
  tracking: "Tracking",
};

const states: Record<PermissionState, string> = {
  granted: "Allowed",
  denied: "Not yet allowed",
  limited: "Limited",
  blocked: "Refused for good",
  unavailable: "Switched off",
};

/**
 * The order of `names` is also the order of the rows.
 */
const all = Object.keys(names) as PermissionName[];

interface Props {
  onChange: (name: PermissionName, state: PermissionState) => void;
}

export function Permissions({ onChange }: Props) {
  // Empty until the first answers are in; till then a select has the value "", which fits none of
  // its options.
  const [current, setCurrent] = useState<Partial<Record<PermissionName, PermissionState>>>({});
  // Sets the state once, when every answer is there. The function stays the same between renders,
  // so the timer isn't started anew each time.
  const read = useCallback(async () => {
    const answers = await Promise.all(
      all.map(async (name) => [name, await platform.permissions.check(name)]),
    );
    setCurrent(Object.fromEntries(answers));
  }, []);
  // The app's own questions change them too.
  useEffect(() => {
    void read();
    const timer = setInterval(read, 2000);
    return () => clearInterval(timer);
  }, [read]);
  return (
    <section>
      <h3>Permissions</h3>
      {all.map((name) => (
        <label key={name} className="panel-row">
          <span>{names[name]}</span>
          <select
            value={current[name] ?? ""}
            onChange={({ target }) => {
              // Told first, so that the read after it can already find the new state.
              onChange(name, target.value as PermissionState);
              void read();
            }}
          >
            {Object.entries(states).map(([state, label]) => (
              <option key={state} value={state}>
                {label}
              </option>
            ))}
          </select>
        </label>
      ))}
    </section>
  );
}
