/** The debug log is switched off in the shipped build. */
export const Log = {
  api(_message: string, _data?: unknown): void {},
  debug(_message: string, _data?: unknown): void {},
  warn(_message: string): void {},
};
