/** A script that fails must not freeze the game: the step goes on, and the error shows like any that nobody catches. */
export function attempt(part: () => void): void {
  try {
    part();
  } catch (error) {
    setTimeout(() => {
      throw error;
    });
  }
}
