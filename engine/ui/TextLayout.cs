using System.Globalization;
using System.Text;

namespace Vornic.Engine;

/// <summary>Breaks a text into lines and shrinks it until it fits, and positions its glyphs.</summary>
sealed class TextLayout
{
    internal struct Glyph
    {
        public FontFace FontFace;
        public ushort GlyphId;
        public int CodePoint;
        public float Size, // like the width, before the text is shrunk
            Width,
            X, // where the glyph starts, from the left end of its line after the text was shrunk
            Y; // how far its baseline is below the top of the text after it was shrunk
        public uint? Color; // null for the text's own colour
        public int LineIndex;
    }

    /// <summary>How good a place for a line break is: not allowed, between two characters, between two Japanese words, at a space or comma, or after a sentence.</summary>
    enum BreakQuality
    {
        None,
        Letter,
        Word,
        Phrase,
        Sentence,
    }

    /// <summary>The height of a line, as a multiple of the font size.</summary>
    public const float LineHeight = 1.2f;

    /// <summary>The width of a space, as a multiple of the font size. It is wider than in the typefaces, where the outlines of two words would nearly touch.</summary>
    const float SpaceWidth = .28f;

    /// <summary>Before one of these characters a space is narrow, as French has it before punctuation marks, and German before a percent sign.</summary>
    const string MarksAfterNarrowSpace = "%!?;";
    const float NarrowSpaceWidth = .18f;

    /// <summary>A text is shrunk down to this scale before it is broken into lines, unless it has <see cref="Text.WrapsBeforeShrinking"/>.</summary>
    const float MinOneLineScale = .78f;

    /// <summary>How much further a text may shrink, as a factor, so that no line ends within a phrase.</summary>
    const float MinRelativeScaleToKeepPhrases = .9f;
    const float MinWrappedScale = .2f;

    /// <summary>The cost of a line break between two words that belong together, like an article and its noun, and that of one more line that avoids this. See <see cref="GetBreakCost"/>.</summary>
    const float SplitWordPairCost = .2f,
        ExtraLineCost = .05f;

    readonly Glyph[] glyphs;
    readonly float fontSize;
    readonly List<(int From, int To, float Width)> lines = [];
    BreakQuality worstAllowedBreak = BreakQuality.Letter;

    public ReadOnlySpan<Glyph> Glyphs => glyphs;

    /// <summary>For each line: its first glyph, the one after its last, and its width before the text is shrunk.</summary>
    public IReadOnlyList<(int From, int To, float Width)> Lines => lines;

    /// <summary>The factor by which the text was shrunk to fit.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>The height of all lines together, after the text was shrunk.</summary>
    public float Height { get; private set; }

    /// <summary>The width of the longest line, after the text was shrunk.</summary>
    public float Width { get; private set; }

    /// <summary>The text's size before it is wrapped or shrunk.</summary>
    public Vector2 UnwrappedSize { get; }

    public TextLayout(string text, string fontLanguage, float size)
    {
        fontSize = size;
        glyphs = ParseGlyphs(text, fontLanguage, size);
        BreakIntoLines(float.MaxValue, 1);
        UnwrappedSize = new(Width, Height);
    }

    public void FitInto(Vector2 box, bool wrapsBeforeShrinking)
    {
        worstAllowedBreak = BreakQuality.Letter;
        BreakIntoLines(float.MaxValue, 1);
        if (box.X <= 0 || box.Y <= 0 || glyphs.Length == 0)
            return;
        float unbroken = MathF.Min(1, MathF.Min(box.X / MathF.Max(1, UnwrappedSize.X), GetAllowedHeight(box.Y) / MathF.Max(1, UnwrappedSize.Y)));
        if (!wrapsBeforeShrinking && unbroken >= MinOneLineScale || unbroken >= 1)
        {
            BreakIntoLines(float.MaxValue, unbroken);
            return;
        }
        for (float scale = 1; scale > MathF.Max(unbroken, MinWrappedScale); scale *= .96f)
            if (BreakIntoLines(box.X, scale) is { } && Width <= box.X + .01f && Height <= GetAllowedHeight(box.Y))
            {
                BalanceLines(box, BreakBetweenPhrases(box, scale));
                return;
            }
        BreakIntoLines(float.MaxValue, unbroken);
    }

    // Breaks lines where it disturbs a reader least, and returns the scale at which they fit. To keep phrases whole, the text may get one more line or shrink a little further.
    float BreakBetweenPhrases(Vector2 box, float scale)
    {
        int count = lines.Count;
        for (worstAllowedBreak = BreakQuality.Sentence; worstAllowedBreak > BreakQuality.Letter; worstAllowedBreak--)
        {
            if (Fits(scale, count) || worstAllowedBreak == BreakQuality.Phrase && Fits(scale, count + 1))
                return scale;
            if (worstAllowedBreak < BreakQuality.Sentence && Fits(scale * MinRelativeScaleToKeepPhrases, count))
                return Scale;
        }
        return BreakIntoLines(box.X, scale).Scale;

        bool Fits(float triedScale, int maxLines) =>
            BreakIntoLines(box.X, triedScale).lines.Count <= maxLines && Width <= box.X + .01f && Height <= GetAllowedHeight(box.Y);
    }

    // Makes the lines about equally long. If one would end with an article or a similar word, the text gets one more line, provided that the box has room.
    void BalanceLines(Vector2 box, float scale)
    {
        int count = lines.Count;
        float cost = BreakIntoEvenLinesAndGetCost(box.X, scale, count);
        bool partsWords = lines.SkipLast(1).Any(line => glyphs[line.To].CodePoint == ' ' && GetBreakCost(line.To) == SplitWordPairCost);
        if (
            partsWords
            && Height / count * (count + 1) <= GetAllowedHeight(box.Y)
            && BreakIntoEvenLinesAndGetCost(box.X, scale, count + 1) + ExtraLineCost > cost
        )
            BreakIntoEvenLinesAndGetCost(box.X, scale, count);
    }

    // Breaks the text into this number of lines in the way that costs least, and returns the cost. It is low if the lines are about equally long, so that
    // the last one isn't a single word, and if they end where a reader would pause.
    float BreakIntoEvenLinesAndGetCost(float width, float scale, int count)
    {
        if (count < 2)
            return 0;
        float most = width / scale + .01f,
            mean = lines.Sum(line => line.Width) / count;
        var ends = FindPossibleLineEnds();
        var best = new (float Cost, int Before)[count + 1, ends.Count]; // for each number of lines and each place where the last of them may end: the least cost, and where the line before it then ends
        for (int line = 0; line <= count; line++)
        for (int end = 0; end < ends.Count; end++)
        {
            best[line, end].Cost = line == 0 && end == 0 ? 0 : float.PositiveInfinity;
            for (int start = end - 1; line > 0 && start >= 0; start--)
            {
                float length = MeasureLine(ends[start].Next, ends[end].At).Width;
                if (length > most)
                    break;
                float off = length / mean - 1,
                    cost = best[line - 1, start].Cost + off * off + ends[end].Cost;
                if (cost < best[line, end].Cost)
                    best[line, end] = (cost, start);
                if (ends[start].IsForced)
                    break;
            }
        }
        int at = ends.Count - 1;
        float least = best[count, at].Cost;
        if (float.IsInfinity(least))
            return least;
        lines.Clear();
        for (int line = count; line > 0; line--)
        {
            int start = best[line, at].Before;
            AddLine(ends[start].Next, ends[at].At);
            at = start;
        }
        lines.Reverse();
        PlaceGlyphs();
        return least;
    }

    // The text's start, and all places where a line can end. Next is where the following line starts.
    List<(int At, int Next, float Cost, bool IsForced)> FindPossibleLineEnds()
    {
        List<(int, int, float, bool)> ends = [(0, 0, 0, true)];
        for (int i = 0; i < glyphs.Length; i++)
            if (glyphs[i].CodePoint == '\n')
                ends.Add((i, i + 1, 0, true));
            else if (i + 1 < glyphs.Length && GetBreakQualityAfter(i) >= worstAllowedBreak)
                ends.Add((i + 1, i + 1, GetBreakCost(i), false));
        ends.Add((glyphs.Length, glyphs.Length, 0, true));
        return ends;
    }

    /// <summary>How much a line break after this glyph disturbs a reader. For comparison: a line that is a third longer or shorter than the average costs 1/9.</summary>
    float GetBreakCost(int i)
    {
        const float PhraseBreakCost = .02f,
            WordBreakCost = .05f;
        if (GetBreakQualityAfter(i) == BreakQuality.Sentence)
            return 0;
        if (glyphs[i].CodePoint != ' ')
            return PhraseEndMarks.Contains((char)glyphs[i].CodePoint) ? PhraseBreakCost : WordBreakCost;
        int start = i;
        while (start > 0 && glyphs[start - 1].CodePoint is not (' ' or '\n'))
            start--;
        if (i - start > 2 && glyphs[i - 1].CodePoint is (',' or ':' or ';'))
            return PhraseBreakCost;
        // An article or a preposition belongs to the next word, and so does a Korean word of one syllable. A number belongs to both of its neighbours,
        // and a sentence's first word to its second.
        bool isShort = i - start <= (glyphs[start].CodePoint < 0x1100 ? 3 : 1) || IsGermanArticle(start, i),
            startsSentence = start > 1 && glyphs[start - 1].CodePoint == ' ' && EndsSentence(start - 2);
        return isShort || startsSentence || glyphs[i + 1].CodePoint is >= '0' and <= '9' ? SplitWordPairCost : WordBreakCost;
    }

    // Whether the word is a German article with four or five letters, like "einem".
    bool IsGermanArticle(int start, int end) =>
        end - start is 4 or 5
        && glyphs[start].CodePoint is 'e' or 'E'
        && glyphs[start + 1].CodePoint == 'i'
        && glyphs[start + 2].CodePoint == 'n'
        && glyphs[start + 3].CodePoint == 'e';

    // How high a text may be in a rectangle of this height: a little higher, since a line includes empty space above and below its letters.
    static float GetAllowedHeight(float height) => height * 1.06f;

    /// <summary>Breaks the text into lines that are at most this wide at this scale. A word that is wider isn't broken.</summary>
    public TextLayout BreakIntoLines(float width, float scale)
    {
        lines.Clear();
        Scale = scale;
        float most = width / scale;
        int from = 0,
            chance = -1;
        float x = 0,
            atChance = 0;
        for (int i = 0; i < glyphs.Length; i++)
        {
            ref var item = ref glyphs[i];
            if (item.CodePoint == '\n')
            {
                AddLine(from, i);
                from = i + 1;
                chance = -1;
                x = 0;
                continue;
            }
            if (x + item.Width > most && item.CodePoint != ' ' && chance > from)
            {
                AddLine(from, chance);
                from = chance;
                x -= atChance;
                chance = -1;
            }
            x += item.Width;
            if (i + 1 < glyphs.Length && GetBreakQualityAfter(i) >= worstAllowedBreak)
            {
                chance = i + 1;
                atChance = x;
            }
        }
        AddLine(from, glyphs.Length);
        PlaceGlyphs();
        return this;
    }

    void AddLine(int from, int to) => lines.Add(MeasureLine(from, to));

    // Measures a line, and leaves out the spaces at its end.
    (int From, int To, float Width) MeasureLine(int from, int to)
    {
        while (to > from && glyphs[to - 1].CodePoint == ' ')
            to--;
        float width = 0;
        for (int i = from; i < to; i++)
            width += glyphs[i].Width;
        return (from, to, width);
    }

    // Positions all glyphs, and measures the text.
    void PlaceGlyphs()
    {
        float y = 0,
            widest = 0;
        for (int line = 0; line < lines.Count; line++)
        {
            var (from, to, width) = lines[line];
            float tallest = from == to ? fontSize : 0,
                x = 0;
            for (int i = from; i < to; i++)
                tallest = MathF.Max(tallest, glyphs[i].Size);
            // Capital letters are centred vertically in their line.
            float baseline = y + tallest * (LineHeight / 2 + .365f);
            for (int i = from; i < to; i++)
            {
                ref var item = ref glyphs[i];
                (item.X, item.Y, item.LineIndex) = (x * Scale, baseline * Scale, line);
                x += item.Width;
            }
            y += tallest * LineHeight;
            widest = MathF.Max(widest, width);
        }
        Height = y * Scale;
        Width = widest * Scale;
    }

    BreakQuality GetBreakQualityAfter(int i)
    {
        int left = glyphs[i].CodePoint,
            right = glyphs[i + 1].CodePoint;
        bool opensFrenchQuote = left == ' ' && i > 0 && glyphs[i - 1].CodePoint == '«';
        if (right is ' ' or '\n' || NeverFirstInLine.Contains((char)right) || NeverLastInLine.Contains((char)left) || opensFrenchQuote)
            return BreakQuality.None;
        if (left == ' ' && EndsSentence(i - 1) || SentenceEndMarks.Contains((char)left))
            return BreakQuality.Sentence;
        if (left is ' ' or '\u200b' || PhraseEndMarks.Contains((char)left))
            return BreakQuality.Phrase;
        if (!IsChineseOrJapanese(left) && !IsChineseOrJapanese(right))
            return left == '-' ? BreakQuality.Letter : BreakQuality.None;
        if (left is >= '0' and <= '9' || IsKatakana(left) && IsKatakana(right) && left != '・')
            return BreakQuality.None; // a number stays with its unit, and a Japanese loan word stays whole
        // In Japanese, words end after hiragana, and loan words start with katakana.
        bool endsWord = IsHiragana(left) ? !IsHiragana(right) && left is not ('お' or 'ご') : IsKatakana(left) != IsKatakana(right) && !IsHiragana(right);
        return endsWord ? BreakQuality.Word : BreakQuality.Letter;
    }

    // Whether a sentence ends with this glyph. The full stop after an abbreviation like "Dr" or "Lv" ends none.
    bool EndsSentence(int i) => i >= 2 && (glyphs[i].CodePoint is '!' or '?' || glyphs[i].CodePoint == '.' && !Rune.IsUpper(new(glyphs[i - 2].CodePoint)));

    // A Chinese or Japanese line may end between any two characters, except before those of the first list and after those of the second.
    const string NeverFirstInLine = "、。，．,.!?:;！？：；）)】」』》〉〕］]}%％…‥ー～・々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ”’»—";
    const string NeverLastInLine = "（(【「『《〈〔［[{“‘$¥￥#";
    const string SentenceEndMarks = "。！？",
        PhraseEndMarks = "、，：；";

    static bool IsHiragana(int rune) => rune is >= 0x3041 and < 0x30a0;

    static bool IsKatakana(int rune) => rune is >= 0x30a0 and < 0x3100;

    static bool IsChineseOrJapanese(int rune) =>
        rune is >= 0x2e80 and < 0xa4d0 or >= 0xf900 and < 0xfb00 or >= 0xfe30 and < 0xfe50 or >= 0xff00 and < 0xff60 or >= 0x20000;

    static Glyph[] ParseGlyphs(string text, string fontLanguage, float size)
    {
        var signs = new List<Glyph>(text.Length);
        var colors = new Stack<uint?>();
        var sizes = new Stack<float>();
        for (int i = 0; i < text.Length; )
        {
            if (text[i] == '<' && ReadTag(text, i, colors, sizes) is var next && next > 0)
            {
                i = next;
                continue;
            }
            if (!Rune.TryGetRuneAt(text, i, out var rune))
            {
                i++;
                continue;
            }
            i += rune.Utf16SequenceLength;
            if (rune.Value is '\r' or 0xfeff)
                continue;
            int value = rune.Value is '\t' or 0xa0 ? ' ' : rune.Value;
            var (face, glyph) = Fonts.FindGlyph(fontLanguage, value);
            float own = sizes.Count > 0 ? sizes.Peek() : size;
            if (signs.Count > 0 && signs[^1].CodePoint == ' ' && MarksAfterNarrowSpace.Contains((char)value))
                signs[^1] = signs[^1] with { Width = signs[^1].Size * NarrowSpaceWidth };
            signs.Add(
                new()
                {
                    FontFace = face,
                    GlyphId = glyph,
                    CodePoint = value,
                    Size = own,
                    Width =
                        own
                        * value switch
                        {
                            '\n' or 0x200b => 0,
                            ' ' => SpaceWidth,
                            _ => face.GetGlyphWidth(glyph),
                        },
                    Color = colors.Count > 0 ? colors.Peek() : null,
                }
            );
        }
        return [.. signs];
    }

    // Reads a tag, which begins or ends a colour or size, and returns the index after it. Returns 0 if there is no known tag here: the characters are then shown as they are.
    static int ReadTag(string text, int at, Stack<uint?> colors, Stack<float> sizes)
    {
        int end = text.IndexOf('>', at);
        if (end < 0 || end - at > 24)
            return 0;
        var tag = text.AsSpan(at + 1, end - at - 1);
        if (tag is "/color")
        {
            if (colors.Count > 0)
                colors.Pop();
        }
        else if (tag is "/size")
        {
            if (sizes.Count > 0)
                sizes.Pop();
        }
        else if (tag is "color=red")
            colors.Push(0xfa4646);
        else if (tag is "b" or "/b" or "i" or "/i") { }
        else if (
            tag.StartsWith("color=#")
            && tag.Length >= 13
            && uint.TryParse(tag.Slice(7, 6), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint color)
        )
            colors.Push(color);
        else if (tag.StartsWith("size=") && float.TryParse(tag[5..], CultureInfo.InvariantCulture, out float size))
            sizes.Push(size);
        else
            return 0;
        return end + 1;
    }
}
