import {useState} from 'react';

type AnyProblem = {message?: string; field?: string};

/**
 * What keeps a form from being sent: said when the user tries to, and taken back as soon as they have put it right. The
 * next problem waits for the next try.
 */
export const useComplaint = <Problem extends AnyProblem>(findProblem: () => Problem | undefined) => {
  const [told, setTold] = useState<Problem>();
  const now = told && findProblem();
  return {
    problem: now?.field === told?.field && now?.message === told?.message ? told : undefined,
    /** The form was to be sent, and something was wrong. */
    wasFaulty: told !== undefined,
    /** Says what `findProblem` would find before the form is sent. */
    tell: setTold,
    /** Gives the first problem, and says it. */
    check: () => {
      const found = findProblem();
      setTold(found);
      return found;
    },
  };
};
