# What play and check share: the packages that the game needs, and how it is built. To be sourced.

packages=(
    g++ cmake ninja-build ccache lld pkg-config
    libsdl2-dev libsdl2-ttf-dev libsdl2-image-dev
    fontconfig fonts-noto-cjk
    nlohmann-json3-dev zlib1g-dev libcurl4-openssl-dev ca-certificates
    libnats-dev libssl-dev openssl
    libgtest-dev libbenchmark-dev
)

root=$(dirname "$(dirname "$(readlink -f "${BASH_SOURCE[0]}")")")

# Without a network, apt gives up after a while.
apt=(env DEBIAN_FRONTEND=noninteractive apt-get -qq -o DPkg::Lock::Timeout=300 -o Dpkg::Use-Pty=0
    -o Acquire::Retries=3 -o Acquire::http::Timeout=15)

as_root() {
    if [ "$(id -u)" = 0 ]; then
        "$@"
    elif command -v sudo >/dev/null; then
        sudo "$@"
    else
        echo "Only root can install packages, and sudo is missing."
        return 1
    fi
}

install_missing() {
    if ! command -v dpkg-query >/dev/null; then
        echo "This isn't Debian: please see to it that these are installed: ${packages[*]} nats-server"
        return
    fi
    install_packages
    fetch_relay_server || echo "nats-server couldn't be fetched: no online races without it. The next start tries again."
}

install_packages() {
    local installed missing=() package
    installed=$(dpkg-query --show --showformat='${db:Status-Status} ${Package}\n' "${packages[@]}" 2>/dev/null) || true
    for package in "${packages[@]}"; do
        grep -qxF "installed $package" <<<"$installed" || missing+=("$package")
    done
    [ ${#missing[@]} = 0 ] && return

    echo "Installing ${missing[*]}"
    as_root "${apt[@]}" update
    as_root "${apt[@]}" install --no-install-recommends "${missing[@]}" >/dev/null
}

# Installing nats-server would start a system service without a password, so it is only unpacked into build/nats.
# The places are those of serverProgram in relay/net/Process.cpp.
fetch_relay_server() (
    for folder in "$root/build/nats/usr/sbin" /usr/sbin /usr/local/bin /usr/bin; do
        [ -x "$folder/nats-server" ] && return
    done
    echo "Fetching nats-server"
    mkdir -p "$root/build" && work=$(mktemp -d "$root/build/nats.XXXXXX") && cd "$work" || return
    trap 'rm -rf "$work"' EXIT
    download() { timeout 90 "${apt[@]}" -o Acquire::Retries=0 "$@" download nats-server 2>/dev/null; }
    if ! download; then
        # The machine's lists may be old or empty; lists of our own need no root.
        mkdir -p lists/partial
        own=(-o "Dir::State::Lists=$work/lists" -o "Dir::Cache=$work")
        timeout 60 "${apt[@]}" -o Acquire::Retries=0 "${own[@]}" update 2>/dev/null && download "${own[@]}" || return
    fi
    dpkg-deb -x nats-server_*.deb unpacked && rm -rf "$root/build/nats" && mv unpacked "$root/build/nats"
)

# build PRESET [TARGET…]: tools/slot keeps the compilers of all checkouts within the machine's cores and memory.
build() (
    preset=$1 quiet=()
    shift
    mkdir -p "$root/build"
    exec 7>"$root/build/$preset.lock"
    flock 7 # two games may be started at once
    [ -t 1 ] || quiet=(--quiet) # without a terminal, only what goes wrong
    if [ ! "$root/build/$preset/build.ninja" -nt "$root/CMakePresets.json" ]; then
        (cd "$root" && cmake --preset "$preset" --log-level=WARNING >/dev/null)
    fi
    cmake --build "$root/build/$preset" --target "${@:-all}" -j "$(nproc)" -- "${quiet[@]}"
)
