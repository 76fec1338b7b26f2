/** Whether a flag of the service is set. It may come as a boolean, a number or a text, and "0" is as off as 0. */
export const isOn = (flag: unknown) => Boolean(flag) && flag !== '0' && flag !== 'false'
