import type {ComponentProps} from 'react';
import {ConfirmSlider} from '../../components/ConfirmSlider';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {ArticleLink} from './ArticleLink';

const text = {
  agree: t('register:createAccount.form.agreeToTerms'),
  terms: t('register:createAccount.form.termsAndConditions'),
  and: t('register:createAccount.form.and'),
  privacy: t('register:createAccount.form.privacy'),
};

/** The switch by which a new patient agrees to the pharmacy's terms. */
export const TermsSlider = (props: Omit<ComponentProps<typeof ConfirmSlider>, 'Title' | 'label'>) => (
  <ConfirmSlider Title={Terms} label={`${text.agree} ${text.terms}${text.and} ${text.privacy}`} {...props} />
);

const Terms = () => (
  <KelvoText variation="body2">
    {text.agree} <ArticleLink article="terms" title={text.terms} testID="terms-text-link" />
    {text.and} <ArticleLink article="privacy" title={text.privacy} testID="privacy-text-link" />
  </KelvoText>
);
