import {useState} from 'react';

type AnyProblem = {message?: string; field?: string};

/**
 * Keeps track of the problem that prevents a form from being sent. It is shown when the user tries to send the form,
 * and disappears as soon as it is solved. The next problem is only shown at the next attempt.
 */
export const useFormProblem = <Problem extends AnyProblem>(findProblem: () => Problem | undefined) => {
  const [told, setTold] = useState<Problem>();
  const now = told && findProblem();
  return {
    problem: now?.field === told?.field && now?.message === told?.message ? told : undefined,
    /** Whether a problem was found at the last attempt to send the form. */
    wasFaulty: told !== undefined,
    /** Shows a problem that `findProblem` would also find, before the user tries to send the form. */
    tell: setTold,
    /** Returns the first problem and shows it. */
    check: () => {
      const found = findProblem();
      setTold(found);
      return found;
    },
  };
};
