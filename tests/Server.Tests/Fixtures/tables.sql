CREATE TABLE answer (
    player INTEGER NOT NULL REFERENCES player,
    call TEXT NOT NULL,
    method TEXT NOT NULL,
    given INTEGER NOT NULL,
    result TEXT NOT NULL,
    PRIMARY KEY (player, call, method)
) STRICT;

CREATE TABLE battle (
    id TEXT PRIMARY KEY,
    data TEXT NOT NULL,
    start TEXT NOT NULL
) STRICT, WITHOUT ROWID;

CREATE TABLE deck_code (
    code TEXT PRIMARY KEY,
    deck TEXT NOT NULL
) STRICT, WITHOUT ROWID;

CREATE TABLE device (
    id TEXT PRIMARY KEY,
    player INTEGER REFERENCES player
) STRICT, WITHOUT ROWID;

CREATE TABLE face (
    player INTEGER PRIMARY KEY REFERENCES player,
    name TEXT NOT NULL,
    emblem INTEGER NOT NULL,
    title INTEGER NOT NULL,
    rank INTEGER NOT NULL,
    last_login INTEGER NOT NULL
) STRICT;

CREATE TABLE operation (
    battle TEXT NOT NULL REFERENCES battle,
    place INTEGER NOT NULL,
    kind INTEGER NOT NULL,
    fields TEXT NOT NULL,
    PRIMARY KEY (battle, place)
) STRICT, WITHOUT ROWID;

CREATE TABLE player (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    record TEXT NOT NULL
) STRICT;

CREATE TABLE session (
    id TEXT PRIMARY KEY,
    device TEXT NOT NULL REFERENCES device,
    opened INTEGER NOT NULL
) STRICT, WITHOUT ROWID;

CREATE TABLE standing (
    player INTEGER NOT NULL,
    month INTEGER NOT NULL,
    board INTEGER NOT NULL,
    part INTEGER NOT NULL,
    score INTEGER NOT NULL,
    PRIMARY KEY (player, month, board, part)
) STRICT, WITHOUT ROWID;

CREATE TABLE transfer_code (
    id TEXT PRIMARY KEY,
    player INTEGER NOT NULL REFERENCES player,
    expires INTEGER NOT NULL
) STRICT, WITHOUT ROWID;

CREATE INDEX session_by_age ON session (opened);
CREATE INDEX answer_by_age ON answer (given);
CREATE INDEX standing_by_score ON standing (month, board, part, score, player);

INSERT INTO sqlite_sequence (name, seq) VALUES ('player', 100000000);
PRAGMA user_version = 4;
