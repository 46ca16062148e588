import {siteHost} from '#/core/utils/siteHost';

import {addressOf} from './http';
import {currentAddress} from './redirects';
import {keepHttps} from './secureAddress';

type Login = {domain: string; restAddress: string; apiKey: string; siteKey: string};

/**
 * Appends the user's keys to the address of a page on which the site has to know its user. Only the hosts of the login
 * and of the REST API get them: any other host could use the CRM as this user.
 */
export const withKeys = (address: string, {domain, restAddress, apiKey, siteKey}: Login): string => {
  const page = keepHttps(currentAddress(domain), address);
  const host = siteHost(page);
  const isOwn = host !== '' && [domain, restAddress].some((own) => siteHost(own) === host);
  return isOwn ? addressOf(page, {api_key: apiKey || undefined, key: siteKey || undefined}) : address;
};
