import {createModuleActions} from '#/core/store/moduleActions';

import type {AuthState, LoginData, LoginPayload, RegistrationPayload, SiteData} from './types';

export const {Actions, ActionTypes} = createModuleActions('AUTH', {
  loadSuccess: (data: Partial<AuthState>) => ({data}),
  loginRequest: (playload: LoginPayload) => ({playload}),
  loginRequestStarted: () => ({}),
  loginSuccess: (data: LoginData) => ({data}),
  loginFailure: (message: string) => ({message}),
  logout: () => ({}),
  registrationRequest: (payload: RegistrationPayload) => ({payload}),
  registrationRequestStarted: () => ({}),
  registrationSuccess: (success_code?: string) => ({success_code}),
  registrationClearSuccessInfo: () => ({}),
  registrationFailure: (message: string) => ({message}),
  clearLoginErrors: () => ({}),
  hideTips: () => ({}),
  /** Hides the tips for good. */
  setHideTips: () => ({}),
  phoneVerificationRequest: (email: string, phone: string) => ({email, phone}),
  phoneVerificationSuccess: () => ({}),
  phoneVerificationFailure: (message: string) => ({message}),
  resetSecondAuth: () => ({}),
  publicAccessRequest: (playload: {domain: string}) => ({playload}),
  publicAccessRequestStarted: (data: string) => ({data}),
  publicAccessSuccess: (data: SiteData) => ({data}),
  publicAccessFailure: (message: string) => ({message}),
  setPublicComponents: (data: SiteData) => ({data}),
  isSiteAlive: (playload: string) => ({playload}),
  checkInstallStarted: () => ({}),
  checkInstallSuccess: () => ({}),
  checkInstallFailure: (message: string) => ({message}),
});
