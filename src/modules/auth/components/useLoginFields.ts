import {useState} from 'react';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t, type MessageKey} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {StringUtils} from '#/core/utils/StringUtils';

import {findAddressFault, normaliseAddress} from '../siteAddress';

type Values = {domain: string; login: string; password: string};
type Field = keyof Values;
/** The login screen's error message, and the field that it's about. */
type Fault = {message: string; field?: Field};

const NO_FAULT: Fault = {message: ''};

const makeFault = (field: Field, message: MessageKey): Fault => ({field, message: t(message, names).trim()});

/** Fills in the login name and password of the demo site. */
const withDemoLogin = (values: Values): Values => {
  const {demoDomain, demoLogin, demoPassword} = AppConfig.auth;
  return values.domain === demoDomain ? {...values, login: demoLogin, password: demoPassword} : values;
};

const findLoginFault = ({domain, login, password}: Values): Fault | null => {
  if (AppConfig.auth.showDomain) {
    if (!domain) return makeFault('domain', 'auth.error.enterDomain');
    if (!StringUtils.isValidURL(domain)) return makeFault('domain', 'auth.error.notValidDomain');
  }
  if (!login) return makeFault('login', 'auth.error.enterLogin');
  return password ? null : makeFault('password', 'auth.error.enterPassword');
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
  const [fault, setFault] = useState(NO_FAULT);

  const check = (found: Fault | null) => {
    setFault(found ?? NO_FAULT);
    return !found;
  };

  return {
    values,
    fault,
    /** The site to log in to. */
    site: showDomain ? values.domain.trim() : server,
    setValues,
    showFault: (message: string, field?: Field) => setFault({message, field}),
    clearFault: () => setFault(NO_FAULT),
    fillDemoLogin: () => setValues(withDemoLogin),

    typeDomain: (domain: string) => {
      // The login was for the previous site.
      setValues({domain, login: '', password: ''});
      setFault(NO_FAULT);
    },
    type: (field: 'login' | 'password') => (value: string) => {
      setValues((current) => ({...current, [field]: value}));
      setFault((current) => (current.field === field ? NO_FAULT : {...current, message: ''}));
    },

    /** Completes the site's address and returns it, or null if it isn't valid. */
    checkDomain: (typed: string): string | null => {
      const domain = normaliseAddress(typed);
      setValues((current) => ({...current, domain}));
      const reason = showDomain ? findAddressFault(domain) : null;
      return check(reason && makeFault('domain', reason)) ? domain : null;
    },
    checkLogin: () => check(findLoginFault(values)),
  };
};
