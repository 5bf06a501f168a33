import {
  multiElements,
  NotificationCategory,
  type NotificationCategoryConfig,
  NotificationPlatformAvailability,
  singleElement,
  validateUpdateUserNotificationPreference,
} from '@kelvo/model';
import {attributes, found, signedIn} from '../routes';

const {Available, NotAvailable, AlwaysOn} = NotificationPlatformAvailability;

const config: NotificationCategoryConfig[] = [
  {
    notificationCategory: NotificationCategory.MedicationReminderUpdates,
    description: 'When your repeat medication is running low.',
    email: Available,
    sms: NotAvailable,
    push: Available,
  },
  {
    notificationCategory: NotificationCategory.ServiceCommunications,
    description: 'What you need to know to use the pharmacy.',
    email: AlwaysOn,
    sms: NotAvailable,
    push: Available,
  },
  {
    notificationCategory: NotificationCategory.OrderStatusUpdates,
    description: 'What happens to your order.',
    email: Available,
    sms: Available,
    push: Available,
  },
  {
    notificationCategory: NotificationCategory.DeliveryStatusUpdates,
    description: 'When your medicine is on its way.',
    email: Available,
    sms: AlwaysOn,
    push: Available,
  },
  {
    notificationCategory: NotificationCategory.ScheduleOrderReminders,
    description: 'When an order waits for you to choose its delivery.',
    email: Available,
    sms: Available,
    push: Available,
  },
];

export const notificationConfigRoutes = signedIn({
  'GET /notification-config': () => multiElements(config),
  'GET /notification-config/me': ({person}) => multiElements(person.notificationPreferences),
  'GET /notification-config/me/config': ({person}) =>
    singleElement(
      config.map(category => ({
        ...category,
        userPreference: person.notificationPreferences.find(
          ({notificationCategory}) => notificationCategory === category.notificationCategory,
        ),
      })),
    ),
  'PATCH /notification-config/me': request => {
    const preference = attributes(request, validateUpdateUserNotificationPreference);
    const current = request.person.notificationPreferences.find(
      ({notificationCategory}) => notificationCategory === preference.notificationCategory,
    );
    return singleElement(Object.assign(found(current), preference));
  },
});
