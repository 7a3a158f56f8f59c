/*
 * Sets the phone's position by city or by coordinates, or leaves it to the browser. The state
 * begins with the stored setting, and every change goes through `move`, which keeps the fields and
 * the listener on the same value. Null means that no position is chosen, and hides the number
 * fields.
 */
import { type SyntheticEvent, useState } from "react";
import { settings } from "../react-native/settings";

interface Position {
  latitude: number;
  longitude: number;
}

const cities: Record<string, Position> = {
  Dubai: { latitude: 25.2048, longitude: 55.2708 },
  "Abu Dhabi": { latitude: 24.4539, longitude: 54.3773 },
  Riyadh: { latitude: 24.7136, longitude: 46.6753 },
  Jeddah: { latitude: 21.4858, longitude: 39.1925 },
  Cairo: { latitude: 30.0444, longitude: 31.2357 },
};

const same = (one: Position, other: Position) =>
  one.latitude === other.latitude && one.longitude === other.longitude;

export function Place({ onChange }: { onChange: (position: Position | null) => void }) {
  const [position, setPosition] = useState(settings.get("position") ?? null);
  const move = (next: Position | null) => {
    setPosition(next);
    onChange(next);
  };
  // The city isn't kept but found again by exactly equal coordinates: Cairo with its latitude
  // changed to 30.05 is shown as "Another place".
  const city = position && Object.keys(cities).find((name) => same(cities[name] ?? position, position));
  // An emptied field gives NaN, which is dropped, so the last number stays in force. The input's
  // name says which coordinate is replaced.
  const typed = (event: SyntheticEvent<HTMLInputElement>) => {
    const { name, valueAsNumber } = event.currentTarget;
    if (position && Number.isFinite(valueAsNumber)) move({ ...position, [name]: valueAsNumber });
  };
  return (
    <section>
      <h3>Position</h3>
      <select
        aria-label="Position"
        value={position ? (city ?? "other") : ""}
        onChange={({ target }) => move(cities[target.value] ?? null)}
      >
        <option value="">Where this browser is</option>
        {Object.keys(cities).map((name) => (
          <option key={name}>{name}</option>
        ))}
        {position && !city && <option value="other">Another place</option>}
      </select>
      {position && (
        <div className="panel-row">
          {(["latitude", "longitude"] as const).map((name) => (
            <input
              key={name}
              name={name}
              type="number"
              step="any"
              aria-label={name}
              title={name}
              value={position[name]}
              onChange={typed}
            />
          ))}
        </div>
      )}
    </section>
  );
}
