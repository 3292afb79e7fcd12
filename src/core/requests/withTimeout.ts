/** Settles like `request`, or fails with `reason` when that takes longer than `ms`. */
export async function withTimeout<Result>(request: Promise<Result>, ms: number, reason: unknown) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(reason), ms);
  });
  try {
    return await Promise.race([request, timeout]);
  } finally {
    clearTimeout(timer);
  }
}
