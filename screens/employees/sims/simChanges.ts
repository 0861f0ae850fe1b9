/** Commands that tell who holds which card. */
export const simChanges = ['sims', 'users', 'userinfo', 'telnums', 'getcompanytelnums', 'domaininfo']
