interface InvoicedDelivery {
  orderNumber: number | string;
  deliveryAttemptNumber: number | string;
}

/** "INV-1234-2" */
export function generateOrderInvoiceNumber({orderNumber, deliveryAttemptNumber}: InvoicedDelivery): string {
  return `INV-${orderNumber}-${deliveryAttemptNumber}`;
}
