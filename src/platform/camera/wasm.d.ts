/** The bundler serves such a file beside the scripts and gives its address. */
declare module '*.wasm' {
  const url: string;
  export default url;
}
