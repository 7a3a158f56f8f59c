/*
 * Lists the events that have left the app, with a search, a filter by destination and a button
 * that empties the view. The store's snapshot is the number of events; it is deferred, and
 * rendering reads the list up to that number. Clearing only moves the start of the shown part, so
 * the events themselves stay in `control`.
 */
import { useDeferredValue, useState, useSyncExternalStore } from "react";
import { control } from "../ports/control";
import type { Destination, ShellEvent } from "../ports/events";

const destinations: Record<Destination, string> = {
  analytics: "Analytics",
  zat: "In-house",
  attribution: "Attribution",
  messaging: "Messaging",
  crashReporter: "Crash reports",
};

/** More would make a long session slow; `device.events()` has them all. */
const shownAtMost = 300;

/**
 * `remove` is taken off its object and called alone, so it must work without `this`.
 */
const subscribe = (listener: () => void) => {
  const { remove } = control.onEvent(listener);
  return remove;
};

/** What leaves the app for outside services, the newest first. */
export function Events() {
  // A number stays equal until the count changes, even if `events()` were to build a new array
  // each time, so React sees no false change.
  const count = useDeferredValue(useSyncExternalStore(subscribe, () => control.events().length));
  const [destination, setDestination] = useState<Destination>();
  const [search, setSearch] = useState("");
  const [from, setFrom] = useState(0);

  // With 120 events and a list cleared at 100, the last 20 remain. The counts on the filter
  // buttons come from these, before search or destination narrow them.
  const events = control.events().slice(from, count);
  const wanted = search.trim().toLowerCase();
  const found = events.filter(
    (event) => (!destination || event.destination === destination) && matches(event, wanted),
  );
  return (
    <section className="panel-events" aria-label="Events">
      <div className="panel-row">
        <h3>Events</h3>
        <input
          type="search"
          aria-label="Search events"
          placeholder="Search events"
          value={search}
          onChange={({ target }) => setSearch(target.value)}
        />
        <button type="button" onClick={() => setFrom(count)}>
          Clear list
        </button>
      </div>
      <div className="panel-filter">
        {[undefined, ...(Object.keys(destinations) as Destination[])].map((one) => (
          <button
            key={one ?? "all"}
            type="button"
            aria-pressed={destination === one}
            data-destination={one}
            onClick={() => setDestination(one)}
          >
            {one ? destinations[one] : "All"}
            <small>{one ? events.filter((event) => event.destination === one).length : events.length}</small>
          </button>
        ))}
      </div>
      <ol>
        {found
          .slice(-shownAtMost)
          .reverse()
          .map((event) => (
            <Line key={`${event.time} ${events.indexOf(event)}`} event={event} />
          ))}
      </ol>
      {found.length === 0 && (
        <p className="panel-empty">{events.length ? "No event matches." : "Nothing new has left the app."}</p>
      )}
    </section>
  );
}

/**
 * The search runs over the JSON, so names of fields match too. Missing data makes `JSON.stringify`
 * return undefined, hence the empty string.
 */
const matches = ({ name, data }: ShellEvent, wanted: string) =>
  !wanted ||
  name.toLowerCase().includes(wanted) ||
  (JSON.stringify(data) ?? "").toLowerCase().includes(wanted);

function Line({ event: { destination, name, data, time } }: { event: ShellEvent }) {
  const head = (
    <>
      <time>{new Date(time).toLocaleTimeString("en-GB")}</time>
      <i data-destination={destination} title={destinations[destination]} />
      <b>{name}</b>
      <span>{summary(data)}</span>
    </>
  );
  return (
    <li>
      <details>
        <summary>{head}</summary>
        <pre>{JSON.stringify(data, null, 2) ?? "No data"}</pre>
      </details>
    </li>
  );
}

/**
 * Keeps the head of an entry short; opening the entry shows the data in full.
 */
const summary = (data: unknown) => (JSON.stringify(data) ?? "").slice(0, 200);
