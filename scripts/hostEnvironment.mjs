/** What the host's process is started with, beside the user's own environment. */
export const hostEnvironment = {
  /** Each question to a drive that is silent holds a thread until the system gives up. */
  UV_THREADPOOL_SIZE: '64',
  /** Linux: the memory of large pictures goes back to the system at once. Else each thread keeps some of those that it worked on. */
  MALLOC_MMAP_THRESHOLD_: `${4 * 2 ** 20}`,
  MALLOC_TRIM_THRESHOLD_: `${4 * 2 ** 20}`,
};
