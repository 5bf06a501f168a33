import type {
  AddPaymentCard,
  DefaultCardUpdateRequest,
  ExpiryDateUpdateRequest,
  SavedCardsResponse,
  StoredCard,
} from '@kelvo/model';
import {type ApiClient, path} from './apiClient';
import {unlessGone} from './unlessGone';

const LAST_SUCCESS = 204;

export class CardStore {
  constructor(readonly api: ApiClient) {}

  async getCards(email: string): Promise<SavedCardsResponse> {
    const answer = await this.api.get<SavedCardsResponse & {status?: number}>({url: path`/card/${email}`});
    if (answer.status && answer.status > LAST_SUCCESS) throw new Error('500: Get Cards Call Unsuccessful');
    return answer;
  }

  async deleteCard(id: string): Promise<void> {
    await unlessGone(
      this.api.delete({url: path`/card/${id}`}).then(response => {
        if (response.status > LAST_SUCCESS) throw new Error('500: Delete Card Call Unsuccessful');
        return response;
      }),
    );
  }

  addCard(card: AddPaymentCard): Promise<StoredCard> {
    return this.api.create({url: '/card', attributes: card});
  }

  updateDefaultCard(choice: DefaultCardUpdateRequest): Promise<unknown> {
    return this.api.patch({url: '/card/default', attributes: {...choice}});
  }

  updateSavedCard(id: string, expiry: ExpiryDateUpdateRequest): Promise<unknown> {
    return this.api.patch({url: path`/card/${id}`, attributes: expiry});
  }
}
