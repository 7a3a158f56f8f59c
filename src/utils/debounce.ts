/** Runs once, `delay` ms after the last of several calls, with that call's arguments. */
export function debounce<Arguments extends unknown[]>(run: (...args: Arguments) => void, delay: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const debounced = (...args: Arguments): void => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), delay);
  };
  return Object.assign(debounced, { cancel: () => clearTimeout(timer) });
}
