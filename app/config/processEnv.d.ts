declare namespace NodeJS {
  interface ProcessEnv {
    /** Build settings, see .env.example, and what the scripts read. */
    [setting: string]: string | undefined;
  }
}
