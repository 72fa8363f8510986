/** The answer, or nothing when it takes longer. What is awaited goes on, and a failure in time is passed on. */
export async function answerWithin<Answer>(
  milliseconds: number,
  answer: Promise<Answer>,
): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<undefined>((resolve) => (timer = setTimeout(resolve, milliseconds, undefined)));
  return Promise.race([answer, end]).finally(() => clearTimeout(timer));
}
