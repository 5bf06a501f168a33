import {type AxiosResponse, isAxiosError} from 'axios';

/** What is to be deleted may have gone by an earlier request whose answer was lost: that counts as done. */
export async function unlessGone(deletion: Promise<AxiosResponse>): Promise<AxiosResponse> {
  try {
    return await deletion;
  } catch (error) {
    if (isAxiosError(error) && error.response?.status === 404) return error.response;
    throw error;
  }
}
