export default function ImagesGroup() {
  return null
}
