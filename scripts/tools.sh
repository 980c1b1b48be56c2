# What the scripts at the top need: the .NET SDK, and on Debian a few system packages, which are installed when missing.

root=$(CDPATH= cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd -P)
artifacts=${ArtifactsPath:-$root/artifacts}
program=$artifacts/play # the folder in which the game is built

need_dotnet() {
    local dotnet home
    # An older one may come first in the path, and Microsoft's own script installs one outside it. On macOS a terminal that was open before
    # does not find a new one.
    while read -r dotnet; do
        home=$("$dotnet" --list-sdks | sed -n 's|^1[0-9]\..* \[\(.*\).sdk\].*|\1|p' | tail -n 1) && [ -n "$home" ] || continue
        export PATH=${dotnet%/*}:$PATH DOTNET_ROOT=$home # programs look for it in the usual places only
        export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1 # else it needs a library that small systems lack
        return
    done < <(type -aP dotnet ~/.dotnet/dotnet /usr/local/share/dotnet/dotnet)
    echo "Morvesk needs the .NET SDK, 10 or later. Please install it from https://dotnet.microsoft.com/download, then start again." >&2
    exit 1
}

has_display() { [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || [ "$(uname)" != Linux ]; }

# For pictures: fonts with Chinese characters. For a window also drawing without a graphics card, and a virtual screen where there is no other.
painting_packages=(libfontconfig1 fonts-noto-cjk)
window_packages=("${painting_packages[@]}" libgl1 libgl1-mesa-dri)
has_display || window_packages+=(xvfb xauth)
# The game starts without them: letters look different then, and only a graphics card can draw.
spare_packages=(fonts-noto-cjk libgl1-mesa-dri)

# need_packages NAME... installs those Debian packages that are missing, or says which they are, and ends if nothing works without them.
need_packages() {
    local missing name
    [ -e /etc/debian_version ] || return 0 # other systems may have a program dpkg, too
    missing=($(find_missing "$@"))
    if [ ${#missing[@]} -eq 0 ] || install_packages "${missing[@]}"; then
        return
    fi
    missing=($(find_missing "$@")) # apt-get also fails over another package that was broken before
    [ ${#missing[@]} -gt 0 ] || return 0
    echo "Please install these packages as root: ${missing[*]}" >&2
    for name in "${missing[@]}"; do
        [[ " ${spare_packages[*]} " == *" $name "* ]] || exit 1
    done
    (mkdir -p "$program" && cd "$program" && touch "${missing[@]/#/without-}") 2>/dev/null || true # it may be another user's
}

find_missing() {
    local installed name
    installed=$(dpkg-query -W -f '/${Package} ${db:Status-Status}/' "$@" 2>/dev/null || true)
    for name in "$@"; do
        [[ $installed == *"/$name installed/"* ]] || echo "$name"
    done
}

install_packages() {
    local name as_root=()
    if [ "$(id -u)" -ne 0 ]; then
        command -v sudo >/dev/null || return
        # Anyone who may not use it would be asked for a password at every start.
        for name in "$@"; do
            [ -e "$program/without-$name" ] || as_root=(sudo)
        done
        [ ${#as_root[@]} -gt 0 ] || return
    fi
    echo "Installing $* …"
    # Game and server may be started at the same time, a new machine may be busy with its first updates, and apt-get refuses to run twice.
    "${as_root[@]}" flock /etc/debian_version bash -c '
        run() {
            while errors=$(LC_ALL=C DEBIAN_FRONTEND=noninteractive apt-get -qq "$@" 2>&1 >/dev/null); result=$?; [[ $errors == *"Could not get lock"* ]]; do
                [ -n "$waits" ] || echo "The system is installing other updates. Waiting for them, which can take some minutes …"
                waits=1
                sleep 2
            done
            [ -z "$errors" ] || echo "$errors" >&2
            return $result
        }
        # Fails for any source that is gone, though the others may have all of it. By building its cache it could break an update that still runs.
        run update -o pkgCacheFile::Generate=false
        run install -y --no-install-recommends "$@"' bash "$@"
}

# build_game builds game and server into the folder $program, unless they are up to date there.
build_game() {
    # A folder from a friend may contain the friend's build, and have lost on its way the right to run it.
    [ ! -e "$program/built" ] || [ -x "$program/Morvesk.Desktop" ] ||
        chmod +x "$program"/Morvesk.{Desktop,Server} "$artifacts"/obj/{Desktop,Server}/release/apphost 2>/dev/null || true
    # macOS does not run a friend's build, whose files it has marked as downloaded. So the game is built anew.
    xattr -p com.apple.quarantine "$program/built" >/dev/null 2>&1 && echo >"$program/built"
    is_built && return # perhaps by another user, who alone may write there
    mkdir -p "$program" "$artifacts/obj"
    # If game and server are started at the same time, only one of them builds.
    (
        { flock 9 || perl -e 'open F, ">&=9"; flock F, 2'; } 2>/dev/null || true # macOS has only the second one
        is_built || publish_game
    ) 9>"$artifacts/building"
}

is_built() { [ -e "$program/built" ] && [ "$(sources)" = "$(cat "$program/built")" ]; }

# Identifies the system and everything that the game is built from. Whether a file is newer says nothing: copied and unpacked ones keep their old times.
sources() {
    local list=(stat -c "%s %Y %n")
    "${list[@]}" "$root" >/dev/null 2>&1 || list=(stat -f "%z %m %N") # macOS
    uname -sm
    (cd "$root" && find src Directory.* global.json -type f -exec "${list[@]}" {} + | LC_ALL=C sort | cksum)
}

# Compiled ahead, the game starts in half the time. Where the compiler for that cannot be had, it starts all the same.
publish_game() {
    local output
    echo "Building the game …"
    # A folder from a friend may contain the friend's build. Libraries for another system would count as new.
    [ ! -e "$program/built" ] || [ "$(head -n 1 "$program/built")" = "$(uname -sm)" ] ||
        find "$artifacts/obj" "$program" -type f ! -name built ! -name 'without-*' -delete
    trap 'exit 130' INT # else Ctrl-C would look like a compiler that is missing
    publish -p:PublishReadyToRun=true >/dev/null 2>&1 || output=$(publish) || {
        echo "$output" >&2
        [[ $output != *NU1301* ]] || echo "The game's libraries come from the internet, which can't be reached. Please start again when it can." >&2
        exit 1
    }
    mv "$artifacts/begun" "$program/built"
}

publish() {
    drop_unfinished
    # What was built while the clock ran ahead would count as newer than any change. The seconds spare what `./test` is writing at this moment.
    find "$artifacts/" -type f ! -name building -newermt '5 seconds' -delete
    sources >"$artifacts/begun" # what changes from now on is built the next time
    # Without the lock, which the compiler would keep as long as it stays awake. The bash of macOS closes it for programs, not for functions.
    dotnet publish "$root/src/Desktop/Desktop.csproj" -c Release --use-current-runtime --self-contained false --nologo -v quiet "$@" 9>&- ||
        { drop_unfinished; return 1; }
}

# A full disk or a power cut leaves half a library, which would count as new and stay for good.
drop_unfinished() {
    [ -e "$artifacts/begun" ] || return 0
    find "$artifacts/obj" "$program" -type f -cnewer "$artifacts/begun" -delete
    rm "$artifacts/begun"
}

# in_window COMMAND... runs a program with a window, under a virtual screen where there is no other.
in_window() {
    # Without a locale the window system drops every typed letter that is not English.
    [ -n "${LC_ALL:-}${LC_CTYPE:-}${LANG:-}" ] || export LC_ALL=C.UTF-8
    # Else the C library keeps a heap for each thread that painted pictures, and gives little of it back.
    export MALLOC_ARENA_MAX=1
    if has_display; then
        trap '' HUP # whoever closes the terminal goes on playing
        "$@"
        return
    fi
    echo "There is no display here, so the window opens on a virtual one."
    # Two that start at once would take the same screen. SDL_VIDEODRIVER may ask for Wayland, which a virtual one lacks.
    env -u SDL_VIDEODRIVER xvfb-run -a -n "${first_screen:-99}" -s '-screen 0 1280x1400x24' "$@"
}
