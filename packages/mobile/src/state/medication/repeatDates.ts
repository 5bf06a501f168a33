import type {CustomerRepeat, RepeatRequest} from '@kelvo/model';
import {DateTime} from 'luxon';
import {format, formatOrderToFullDate, type Instant, toLocalTime} from '../dates/deliveryDates';

const isToday = (date: Instant) => toLocalTime(date).hasSame(DateTime.now(), 'day');

export const isRepeatDue = ({due}: CustomerRepeat): boolean => Boolean(due);

export const getRequestCreatedAtDate = ({created}: RepeatRequest): string => format(created, 'EEEE d MMM y');

export const getFormattedLastUpdatedRepeat = (date: Instant): string =>
  isToday(date) ? format(date, "'Today at' T") : formatOrderToFullDate(date);

export const getFormattedLastIssuedRepeat = (date: Instant): string => format(date, 'd MMMM y');

export const getFormattedLastUpdatedMedication = (date: Instant): string =>
  format(date, isToday(date) ? "'Today at' T" : "EEE 'at' T");

/** When the patient sent a request, or sends it now. */
export const formatRequestTime = (date: Instant): string => format(date, "EEEE d MMM y 'at' T");
