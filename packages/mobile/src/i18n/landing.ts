export const landing = {
  title: {firstLine: 'The pharmacy that', secondLine: 'delivers to you'},
  loginActionTitle: 'Log in',
  registerActionTitle: 'Register',
} as const;
