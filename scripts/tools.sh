# What the scripts at the top need: the .NET SDK, and on Debian a few system packages, which are installed when missing.

need_dotnet() {
    command -v dotnet >/dev/null && return
    echo "Morvesk needs the .NET 10 SDK: install it with your system's package manager, then start again." >&2
    exit 1
}

# For a window: fonts with Japanese letters, and drawing without a graphics card.
window_packages=(libfontconfig1 fonts-noto-cjk libgl1 libgl1-mesa-dri)

# need_packages NAME... installs those Debian packages that are missing. Elsewhere it says what to install.
need_packages() {
    local missing=() installed
    command -v dpkg-query >/dev/null || return 0
    installed=$(dpkg-query -W -f '/${Package} ${db:Status-Status}/' "$@" 2>/dev/null || true)
    for name in "$@"; do
        [[ $installed == *"/$name installed/"* ]] || missing+=("$name")
    done
    [ ${#missing[@]} -eq 0 ] && return
    local install="apt-get install -y --no-install-recommends ${missing[*]}"
    if [ "$(id -u)" -ne 0 ]; then
        if ! command -v sudo >/dev/null; then
            echo "Please install these packages as root: ${missing[*]}" >&2
            return
        fi
        install="sudo $install"
    fi
    echo "Installing ${missing[*]} …"
    { ${install%%apt-get*}apt-get update -qq && DEBIAN_FRONTEND=noninteractive $install -qq >/dev/null; } ||
        echo "They could not be installed. Going on without them." >&2
}

# in_window COMMAND... runs a program with a window, under a virtual screen where there is no other.
in_window() {
    # Without a locale the window system drops every typed letter that is not English.
    [ -n "${LC_ALL:-}${LC_CTYPE:-}${LANG:-}" ] || export LC_ALL=C.UTF-8
    # Else the C library keeps a heap for each thread that painted pictures, and gives little of it back.
    export MALLOC_ARENA_MAX=1
    if [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || [ "$(uname)" != Linux ]; then
        "$@"
        return
    fi
    echo "There is no display here, so the window opens on a virtual one."
    need_packages xvfb xauth
    # Two that start at once would take the same screen.
    xvfb-run -a -n "${first_screen:-99}" -s '-screen 0 1280x1400x24' "$@"
}
