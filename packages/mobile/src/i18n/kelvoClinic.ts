export const kelvoClinic = {
  kelvoClinic: {
    title: 'Kelvo Clinic',
    buttonText: 'Get started',
    headerText: 'Prescription treatments without the hassle',
    sayHello: 'Say hello to',
    whatIsKelvoClinic: 'What is Kelvo Clinic?',
    whatIsKelvoClinicTextOne: 'We offer on-demand prescription treatments without the GP waiting list.',
    whatIsKelvoClinicTextTwo:
      'Our founding belief has always been to make managing your medication easy. Kelvo Clinic means it’s now even easier.',
    whatIsKelvoClinicTextThree:
      'We’re opening up your healthcare options to timely, safe and effective pharmacist prescribed treatments for a range of common conditions.',
    howCanIGetTreatment: 'How can I get treatment?',
    listTitle: 'You’re 3 steps from effective treatment:',
    listItemOne: 'Take some quiet time to work through one of our medical questionnaires',
    listItemTwo: 'Book a free online consultation with one of our prescribing pharmacists',
    listItemThree: 'Complete your order using our range of flexible and fast delivery options',
    goToKelvoClinic: 'Go to Kelvo Clinic',
    treatmentsTitle: 'How soon can I have my treatment delivered?',
    treatmentsListTitle:
      'If approved, you can complete your order by choosing from the current range of Kelvo delivery options for your area:',
    treatmentsListItemOne: 'Same-day prescription delivery*',
    treatmentsListItemTwo: '24-hour tracked prescription delivery',
    treatmentsListItemThree: '48-hour tracked prescription delivery',
    availabilityText: '* available in our London and Birmingham delivery zones',
    prescriptionTreatmentsMadeEasy: 'Prescription treatments made easy',
    prescriptionTreatmentsText:
      'Access hassle-free treatment for a range of conditions, delivered by the Kelvo experts you already know and trust.',
    prescriptionTreatmentsBtn: 'Visit Kelvo Clinic',
    prescriptionTreatmentsBtnSecondary: 'Return to top',
    unverified: {
      onceVerifiedText:
        'Once you’re account details are verified, you’ll have access to timely, safe and effective pharmacist prescribed treatments for a range of common conditions.',
    },
    unnominated: {
      makeKelvoYourPharmacyAgain: 'Make Kelvo your Pharmacy again',
      preferredPharmacyText: 'It looks like Kelvo is no longer your preferred pharmacy.',
      reactivateYourKelvoAccount:
        'In order to continue using Kelvo services, use the button below to reactivate your Kelvo account.',
    },
  },
} as const;
