/** Makes a host call that the host may refuse, at once or later. A refusal is logged and answered with false. */
export async function accepts(call: () => unknown): Promise<boolean> {
  try {
    await call();
    return true;
  } catch (error) {
    console.log('The host refused', error);
    return false;
  }
}

/** What a host lacks or refuses keeps none of the other calls back. */
export function startEach(...calls: (() => unknown)[]): void {
  for (const call of calls) void accepts(call);
}
