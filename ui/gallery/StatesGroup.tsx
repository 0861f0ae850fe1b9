export default function StatesGroup() {
  return null
}
