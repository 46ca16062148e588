import {useState} from 'react';

type AnyProblem = {message?: string; field?: string};

const isSame = (a?: AnyProblem, b?: AnyProblem) => a?.field === b?.field && a?.message === b?.message;

/**
 * Keeps track of the problem that prevents a form from being sent. It is shown when the user tries to send the form,
 * and disappears as soon as it is solved. The next problem is only shown at the next attempt.
 */
export const useFormProblem = <Problem extends AnyProblem>(findProblem: () => Problem | undefined) => {
  const [shown, setShown] = useState<Problem>();
  const now = shown && findProblem();
  return {
    problem: isSame(now, shown) ? shown : undefined,
    /** Whether a problem was found at the last attempt to send the form. */
    hadProblem: shown !== undefined,
    /** Shows a problem that `findProblem` would also find, before the user tries to send the form. */
    show: setShown,
    /** Returns the first problem and shows it. */
    check: () => {
      const found = findProblem();
      setShown(found);
      return found;
    },
  };
};
