import { get } from '../endpoint';

/** Tickets that the user has to deal with. */
export const ticket = {
  treatmentSize: get('/ticket/v1/crmapp/ticket/ticket-info/my-treatment-size'),
};
