import { get } from '../endpoint';

/** Tickets awaiting treatment. */
export const ticket = {
  treatmentSize: get('/ticket/v1/crmapp/ticket/ticket-info/my-treatment-size'),
};
