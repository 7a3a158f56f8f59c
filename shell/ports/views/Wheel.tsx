/*
 * A list box whose scroll position is the choice. Clicks and keys only scroll it; once the
 * scrolling rests, the position is turned into an index and reported through `onChange`. In the
 * other direction, a new `selectedIndex` moves the scroll position, and `reported` keeps that move
 * from being told back to the owner.
 */
import { type KeyboardEvent, useEffect, useId, useRef } from "react";
import "./wheel.css";

/**
 * Pixels from one value to the next: a `scrollTop` of 80 is 2.2 rows and means index 2.
 */
const row = 36;

interface WheelProps {
  label: string;
  values: readonly string[];
  selectedIndex: number;
  onChange: (index: number) => void;
  disabled?: boolean;
}

/** A column of values of which the middle one is chosen, by turning, pressing or the arrow keys. */
export function Wheel({ label, values, selectedIndex, onChange, disabled }: WheelProps) {
  const element = useRef<HTMLDivElement>(null);
  const reported = useRef(selectedIndex);
  const id = useId();

  useEffect(() => {
    const wheel = element.current;
    // Already resting nearest to this value, so the position isn't touched.
    if (!wheel || Math.round(wheel.scrollTop / row) === selectedIndex) return;
    reported.current = selectedIndex;
    // An index of -1, for no choice, shows the first value.
    wheel.scrollTop = Math.max(0, selectedIndex) * row;
  }, [selectedIndex]);

  useEffect(() => {
    const wheel = element.current;
    if (!wheel) return;
    let resting: ReturnType<typeof setTimeout>;
    const settle = () => {
      // Elastic scrolling can pass the ends: -20 rounds to -1 and is raised to 0.
      const index = Math.min(values.length - 1, Math.max(0, Math.round(wheel.scrollTop / row)));
      if (index === reported.current) return;
      reported.current = index;
      onChange(index);
    };
    const turn = () => {
      clearTimeout(resting);
      // Each scroll event starts the wait again, so the values passed on the way aren't reported.
      resting = setTimeout(settle, 80);
    };
    wheel.addEventListener("scroll", turn, { passive: true });
    return () => {
      // A pending report would otherwise still use the old values and handler.
      clearTimeout(resting);
      wheel.removeEventListener("scroll", turn);
    };
  }, [values, onChange]);

  const turnTo = (index: number) => {
    if (!disabled) element.current?.scrollTo({ top: index * row, behavior: "smooth" });
  };
  const onKey = (event: KeyboardEvent) => {
    // Keys without a step keep their usual effect.
    const step = { ArrowDown: 1, ArrowUp: -1, PageDown: 5, PageUp: -5 }[event.key];
    if (!step) return;
    event.preventDefault();
    // Counts from the chosen value and stops at the ends: of 10 values, PageDown from index 8
    // leads to 9.
    turnTo(Math.min(values.length - 1, Math.max(0, selectedIndex + step)));
  };

  return (
    <div
      ref={element}
      className="wheel"
      role="listbox"
      tabIndex={disabled ? -1 : 0}
      aria-label={label}
      aria-disabled={disabled}
      aria-activedescendant={`${id}${selectedIndex}`}
      style={disabled ? { overflow: "hidden", opacity: 0.4 } : undefined}
      onKeyDown={onKey}
    >
      {values.map((value, index) => (
        // biome-ignore lint/a11y/useKeyWithClickEvents: the arrow keys turn the whole wheel
        // biome-ignore lint/a11y/useFocusableInteractive: the focus stays on the wheel
        <div
          key={index}
          id={`${id}${index}`}
          role="option"
          aria-selected={index === selectedIndex}
          onClick={() => turnTo(index)}
        >
          {value}
        </div>
      ))}
    </div>
  );
}
