namespace Morvesk.Content.Sound.Music;

/// <summary>The open chords of five-tone music: a root with fifth or fourth, octave and two colours above, none of which clashes with a melody of the five tones.</summary>
public readonly record struct Chord(int Root, int Octave)
{
    static readonly string[] Tones = ["1 5 1' 3' 5'", "2 6 2' 3' 6'", "3 6 3' 5' 6'", "4 1' 4' 6' 1''", "5 2' 5' 6' 2''", "6 3' 6' 1'' 3''"];

    /// <summary>Reads one root for each bar, such as <c>1 6, 5, 1</c>.</summary>
    public static IReadOnlyList<Chord> ParseAll(string roots) =>
        [.. roots.Split((char[])[' ', '|'], StringSplitOptions.RemoveEmptyEntries).Select(root => new Chord(root[0] - '0', root.Count(mark => mark == '\'') - root.Count(mark => mark == ',')))];

    /// <param name="index">0 is the root, 4 the highest tone.</param>
    public int GetPitch(Key key, int index)
    {
        var tone = Tones[Root - 1].Split(' ')[index];
        return key.GetPitch(tone[0] - '0') + 12 * (tone.Length - 1 + Octave);
    }
}
