/** What the build puts in place of `import.meta.env.…`. Tests run with the mode "test" and no settings. */
interface ImportMetaEnv {
  MODE: string;
  KESTROLIA_UNLOCK_DIGEST?: string;
  KESTROLIA_BUILD_DATE?: string;
  KESTROLIA_SERVICES?: string;
}

interface ImportMeta {
  readonly env: ImportMetaEnv;
}
