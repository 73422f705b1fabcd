# What play and check share: the packages that the game needs, and how it is built. To be sourced.

packages=(
    g++ cmake ninja-build ccache lld pkg-config
    libsdl2-dev libsdl2-ttf-dev libsdl2-mixer-dev libsdl2-image-dev
    fontconfig fonts-noto-cjk
    nlohmann-json3-dev zlib1g-dev libcurl4-openssl-dev ca-certificates
    libgtest-dev libbenchmark-dev
)

root=$(dirname "$(dirname "$(readlink -f "${BASH_SOURCE[0]}")")")

install_missing() {
    if ! command -v dpkg-query >/dev/null; then
        echo "This isn't Debian: please see to it that these are installed: ${packages[*]}"
        return
    fi
    local installed missing=() sudo=() package
    installed=$(dpkg-query --show --showformat='${db:Status-Status} ${Package}\n' "${packages[@]}" 2>/dev/null) || true
    for package in "${packages[@]}"; do
        grep -qxF "installed $package" <<<"$installed" || missing+=("$package")
    done
    [ ${#missing[@]} = 0 ] && return

    echo "Installing ${missing[*]}"
    if [ "$(id -u)" != 0 ]; then
        command -v sudo >/dev/null || { echo "Only root can install packages, and sudo is missing."; exit 1; }
        sudo=(sudo)
    fi
    local apt=("${sudo[@]}" env DEBIAN_FRONTEND=noninteractive
        apt-get -qq -o DPkg::Lock::Timeout=300 -o Acquire::Retries=3 -o Dpkg::Use-Pty=0)
    "${apt[@]}" update
    "${apt[@]}" install --no-install-recommends "${missing[@]}" >/dev/null
}

# build PRESET [TARGET…]: tools/slot keeps the compilers of all checkouts within the machine's cores and memory.
build() {
    local preset=$1 quiet=()
    shift
    [ -t 1 ] || quiet=(--quiet) # without a terminal, only what goes wrong
    if [ ! "$root/build/$preset/build.ninja" -nt "$root/CMakePresets.json" ]; then
        (cd "$root" && cmake --preset "$preset" --log-level=WARNING >/dev/null)
    fi
    cmake --build "$root/build/$preset" --target "${@:-all}" -j "$(nproc)" -- "${quiet[@]}"
}
