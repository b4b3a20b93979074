/** The numbers of applications, notices and confirmation sheets, as users see and type them. */
export const siteCodes = {
  enter: {
    apply: (id: string) => `JC${id}`,
    notice: (id: string) => `JT${id}`,
    sheet: (id: string) => `JQ${id}`,
  },
  exit: {
    apply: (id: string) => `TC${id}`,
    notice: (id: string) => `TT${id}`,
    sheet: (id: string) => `TQ${id}`,
  },
};
