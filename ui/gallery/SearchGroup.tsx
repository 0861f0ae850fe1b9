export default function SearchGroup() {
  return null
}
