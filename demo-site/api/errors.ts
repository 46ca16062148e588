/** An error that the site reports in the body of its response. */
export class ApiFailure extends Error {
  constructor(
    message: string,
    readonly code: string | number = 0,
  ) {
    super(message);
  }

  get body(): Record<string, unknown> {
    return {is_error: 1, error_message: this.message, ...(this.code === 0 ? {} : {error_code: this.code})};
  }
}

export const UNKNOWN_API_KEY = 'ERROR: No CMS user associated with given api-key';
