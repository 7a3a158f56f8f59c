/** Whether a server's record says anything. For "none" some servers send an empty one, or even an empty list. */
export const hasMembers = <Value extends object>(record: Value | null | undefined): record is Value =>
  typeof record === "object" && record !== null && Object.keys(record).length > 0;
