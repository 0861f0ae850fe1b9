/** "79001234567" as people write it. */
export function formatPhone(digits: string) {
  const russian = digits.match(/^7(\d{3})(\d{3})(\d{2})(\d{2})$/)
  if (russian) return `+7 (${russian[1]}) ${russian[2]}-${russian[3]}-${russian[4]}`
  // "79001234567" gives "+7 (900) 123-45-67" above; anything but 7 and ten digits only gains a
  // plus.
  return `+${digits}`
}
