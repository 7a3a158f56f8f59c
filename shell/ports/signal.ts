import type { Subscription } from "../../platform";

export interface Signal<T> {
  on(listener: (value: T) => void): Subscription;
  emit(value: T): void;
}

/** A list of listeners; one that fails does not keep the others from hearing. */
export function signal<T>(): Signal<T> {
  const listeners = new Set<(value: T) => void>();
  return {
    on(listener) {
      const own = (value: T) => listener(value);
      listeners.add(own);
      return { remove: () => listeners.delete(own) };
    },
    emit(value) {
      for (const listener of [...listeners]) {
        try {
          listener(value);
        } catch (error) {
          queueMicrotask(() => {
            throw error;
          });
        }
      }
    },
  };
}
