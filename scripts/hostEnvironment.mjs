/** What the host's process is started with, beside the user's own environment. */
export const hostEnvironment = {
  /** Each question to a drive that is silent holds a thread until the system gives up. */
  UV_THREADPOOL_SIZE: '64',
  /** Linux: each pool of memory keeps some of the large pictures that went through it. One for each thread would take a gigabyte more. */
  MALLOC_ARENA_MAX: '4',
};
