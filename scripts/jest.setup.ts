// Shared by all unit tests; keep it to what every test needs.
export {}
