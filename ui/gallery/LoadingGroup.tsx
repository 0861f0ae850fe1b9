export default function LoadingGroup() {
  return null
}
