import {useState} from 'react';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t, type MessageKey} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {StringUtils} from '#/core/utils/StringUtils';

import {findAddressError, normaliseAddress} from '../siteAddress';

type Values = {domain: string; login: string; password: string};
type Field = keyof Values;
/** The login screen's error message, and the field that it's about. */
type FieldError = {message: string; field?: Field};

const NO_ERROR: FieldError = {message: ''};

const makeError = (field: Field, message: MessageKey): FieldError => ({field, message: t(message, names).trim()});

/** Fills in the login name and password of the demo site. */
const withDemoLogin = (values: Values): Values => {
  const {demoDomain, demoLogin, demoPassword} = AppConfig.auth;
  return values.domain === normaliseAddress(demoDomain)
    ? {...values, login: demoLogin, password: demoPassword}
    : values;
};

const findLoginError = ({domain, login, password}: Values): FieldError | null => {
  if (AppConfig.auth.showDomain) {
    if (!domain) return makeError('domain', 'auth.error.enterDomain');
    if (!StringUtils.isValidURL(domain)) return makeError('domain', 'auth.error.notValidDomain');
  }
  if (!login) return makeError('login', 'auth.error.enterLogin');
  return password ? null : makeError('password', 'auth.error.enterPassword');
};

type Options = {toMainLogin: boolean; domainAlternative?: string};

/** The input of both steps of the login screen, and its validation. */
export const useLoginFields = ({toMainLogin, domainAlternative}: Options) => {
  const {showDomain} = AppConfig.auth;
  const server = AppConfig.quilleryApi.server || AppConfig.auth.server;
  const storedDomain = useAppSelector(({auth}) => auth.domain);
  const [values, setValues] = useState(() => {
    const known = storedDomain || domainAlternative || '';
    if (!toMainLogin) return {domain: showDomain ? known : server, login: '', password: ''};
    return withDemoLogin({domain: known || server, login: '', password: ''});
  });
  const [error, setError] = useState(NO_ERROR);

  const check = (found: FieldError | null) => {
    setError(found ?? NO_ERROR);
    return !found;
  };

  return {
    values,
    error,
    /** The site to log in to. */
    site: showDomain ? values.domain.trim() : server,
    setValues,
    showError: (message: string, field?: Field) => setError({message, field}),
    clearError: () => setError(NO_ERROR),
    fillDemoLogin: () => setValues(withDemoLogin),

    typeDomain: (domain: string) => {
      // The login was for the previous site.
      setValues({domain, login: '', password: ''});
      setError(NO_ERROR);
    },
    type: (field: 'login' | 'password') => (value: string) => {
      setValues((current) => ({...current, [field]: value}));
      setError((current) => (current.field === field ? NO_ERROR : {...current, message: ''}));
    },

    /** Completes the site's address and returns it, or null if it isn't valid. */
    checkDomain: (typed: string): string | null => {
      const domain = normaliseAddress(typed);
      setValues((current) => ({...current, domain}));
      const reason = showDomain ? findAddressError(domain) : null;
      return check(reason && makeError('domain', reason)) ? domain : null;
    },
    checkLogin: () => check(findLoginError(values)),
  };
};
