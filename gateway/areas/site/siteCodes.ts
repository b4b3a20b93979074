/** The numbers of applications, notices and confirmations, as users see and type them. */
export const siteCodes = {
  enter: {
    apply: (id: string) => `JC${id}`,
    notice: (id: string) => `JT${id}`,
    confirmation: (id: string) => `JQ${id}`,
  },
  exit: {
    apply: (id: string) => `TC${id}`,
    notice: (id: string) => `TT${id}`,
    confirmation: (id: string) => `TQ${id}`,
  },
};
