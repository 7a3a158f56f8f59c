/** Over the whole of its parent. */
export const fill = { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 } as const;
