import { useState } from "react";

interface Slot {
  value: string;
}

/** The slots of each day, by what the customer reads for the day. */
export type DeliveryDays<Option extends Slot> = ReadonlyMap<string, readonly Option[]>;

/**
 * A day, and one of its slots. It begins with what was chosen before, as far as that is still offered, and otherwise,
 * as with every other day, with the first.
 */
export function useSlotChoice<Option extends Slot>(
  days: DeliveryDays<Option>,
  before: { day?: string; value?: string },
) {
  const [chosenDay, setDay] = useState(before.day);
  const [value, setValue] = useState(before.value);
  const names = [...days.keys()];
  const day = chosenDay !== undefined && days.has(chosenDay) ? chosenDay : names[0];
  const slots = days.get(day ?? "") ?? [];
  return {
    days: names,
    day,
    slots,
    slot: slots.find((one) => one.value === value) ?? slots[0],
    chooseDay: (name: string) => {
      setDay(name);
      if (name !== day) setValue(undefined);
    },
    chooseSlot: (slot: Option | undefined) => setValue(slot?.value),
  };
}
