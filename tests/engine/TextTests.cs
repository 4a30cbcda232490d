/*
 * Checks how text is broken into lines and shrunk to fit a box. TextLayout splits a text into
 * glyphs, FitInto then chooses its scale and line breaks for the box, and only after that do
 * Lines, Width, Height and Scale describe the result. Most tests go through the helper Lines,
 * which turns the glyph ranges back into strings. Widths are often given as a share of the
 * unwrapped width, so that the expected breaks depend less on the font.
 */
namespace Vornic.Tests;

public sealed class TextTests
{
    static string[] Lines(string text, Vector2 box, bool wraps = false, float size = 40)
    {
        var laid = new TextLayout(text, "", size);
        laid.FitInto(box, wraps);
        var lines = new List<string>();
        // Ranges exclude their end and leave out the space at a break, so the strings can be
        // compared without trimming.
        foreach (var (from, to, _) in laid.Lines)
        {
            var line = "";
            for (int i = from; i < to; i++)
                line += char.ConvertFromUtf32(laid.Glyphs[i].CodePoint);
            lines.Add(line);
        }
        return [.. lines];
    }

    [Theory]
    [InlineData("Get")]
    [InlineData("Claim the reward")]
    [InlineData("Belohnungsübersicht abholen und danach weiterspielen")]
    [InlineData("Получить вознаграждение за просмотр рекламы")]
    [InlineData("升级武器可以造成更多伤害，击败更多的怪物。")]
    [InlineData("무기를 업그레이드하여 더 많은 피해를 입히세요")]
    [InlineData("Donaudampfschifffahrtsgesellschaftskapitän")]
    [InlineData("one\ntwo\nthree\nfour")]
    [InlineData(" (ab einer sehr hohen Qualität)")]
    [InlineData("Nothing follows\n")]
    public void TextNeverRunsOverItsBox(string text)
    {
        foreach (var box in new Vector2[] { new(300, 50), new(200, 120), new(90, 40), new(700, 30) })
        foreach (bool wraps in new[] { false, true })
        {
            var laid = new TextLayout(text, "", 40);
            laid.FitInto(box, wraps);
            // Rounding is allowed for in the width, and up to 7% more in the height. The scale has
            // an upper bound of 1: text is never enlarged to fill a box.
            Assert.True(laid.Width <= box.X + .1f && laid.Height <= box.Y * 1.07f, $"{laid.Width} × {laid.Height} in {box}");
            Assert.InRange(laid.Scale, .05f, 1);
        }
    }

    [Fact]
    public void ItShrinksALittleBeforeItBreaks()
    {
        float whole = new TextLayout("Claim reward", "", 40).UnwrappedSize.X;
        // At 85% of the needed width one line is shrunk; at 60% that would be too small, so it
        // breaks. With wraps set it breaks at 85% already.
        Assert.Single(Lines("Claim reward", new(whole * .85f, 100)));
        Assert.Equal(["Claim", "reward"], Lines("Claim reward", new(whole * .6f, 100)));
        Assert.Equal(["Claim", "reward"], Lines("Claim reward", new(whole * .85f, 100), wraps: true));
    }

    [Fact]
    public void ChineseBreaksAnywhereButBeforeItsStops()
    {
        // Several widths move the break along the text, so that it would fall next to each kind of
        // sign if nothing prevented it.
        foreach (float width in new[] { 130f, 170, 210, 250, 290 })
        foreach (var line in Lines("获得金币，升级武器（免费）。继续！", new(width, 400), wraps: true))
        {
            Assert.DoesNotContain(line[0], "，）。！");
            Assert.NotEqual('（', line[^1]);
        }
    }

    [Theory]
    [InlineData("工头咖啡，|死人都能叫醒。")]
    [InlineData("この動き、|ゾンビに習った。")]
    [InlineData("毎秒|ダメージ")]
    [InlineData("火が消えた。|暖も、物語も、ダンスもなし。")]
    [InlineData("でもエスカレーター|でまつんだ")]
    [InlineData("持续时间30秒|减速冰冻")]
    [InlineData("Que|faites-vous")]
    [InlineData("Sun, sea, gulls.|I could get used to this.")]
    [InlineData("Ask for Dr. Vesper|at the front desk")]
    [InlineData("Doctor, this recipe|is in your handwriting.")]
    [InlineData("Die Strecke endet|in einem Einkaufszentrum?")]
    [InlineData("Разве двигателей|не должно быть два?")]
    [InlineData("탄환이 적의 줄을|한 번에 모두 꿰뚫습니다")]
    public void LinesEndWhereAReaderWouldPause(string lines)
    {
        // The bar marks the expected break and stands for a space in Latin, Cyrillic and Korean
        // text, but for nothing in Chinese and Japanese. The first character decides: those two
        // scripts lie between the bounds 0x1100 and 0xac00.
        string text = lines.Replace("|", lines[0] is < (char)0x1100 or > (char)0xac00 ? " " : "");
        float whole = new TextLayout(text, "", 40).UnwrappedSize.X;
        Assert.Equal(lines.Split('|'), Lines(text, new(whole * .76f, 100), wraps: true));
    }

    [Fact]
    public void APhraseStaysWholeWhereTheBoxHasRoom()
    {
        const string text = "火が消えた。暖かくもない。踊りもない。";
        Assert.Equal(["火が消えた。", "暖かくもない。", "踊りもない。"], Lines(text, new(400, 150), wraps: true));
        // The lower box has no room for three lines, so keeping each phrase whole gives way to the
        // size of the text.
        Assert.Equal(2, Lines(text, new(400, 100), wraps: true).Length);
    }

    [Fact]
    public void ASentenceDoesNotStartWithItsFirstWordAlone()
    {
        // The second line must not end in "Es", which would part the first word from its sentence.
        string[] lines = ["Ich brauche jemanden,", "der das hier testet.", "Es ist fast ungefährlich."];
        Assert.Equal(lines, Lines(string.Join(' ', lines), new(500, 150), wraps: true));
    }

    [Fact]
    public void OneMoreLineKeepsAnArticleWithItsWord()
    {
        string[] lines = ["Toi, avec le fusil !", "On part à la campagne.", "Tu as le droit de porter."];
        Assert.Equal(lines, Lines(string.Join(' ', lines), new(750, 150), wraps: true));
        // With less height the third line is given up, even though the breaks are then less good.
        Assert.Equal(2, Lines(string.Join(' ', lines), new(750, 100), wraps: true).Length);
    }

    [Fact]
    public void TheSpaceBeforeAFrenchSignIsNarrowAndNeverBreaks()
    {
        // Both texts have the same characters, so a difference in width can only come from the
        // space before the sign.
        Assert.True(new TextLayout("50 %", "", 40).UnwrappedSize.X < new TextLayout("% 50", "", 40).UnwrappedSize.X);
        float whole = new TextLayout("Attaque 50 %", "", 40).UnwrappedSize.X;
        Assert.Equal(["Attaque", "50 %"], Lines("Attaque 50 %", new(whole * .8f, 100), wraps: true));
    }

    [Fact]
    public void TagsColourAndSizeAndUnknownOnesAreShown()
    {
        var plain = new TextLayout("a10b<c>", "", 40);
        var tagged = new TextLayout("a<color=#ff8000><size=80>10</size></color>b<c>", "", 40);
        // Known tags leave no glyphs, while <c> keeps its three, so both texts have seven. Glyph 1
        // is the "1" inside the tags and glyph 3 the "b" after them, where the colour must have
        // ended.
        Assert.Equal(plain.Glyphs.Length, tagged.Glyphs.Length);
        Assert.Equal((0xff8000u, 80f), (tagged.Glyphs[1].Color, tagged.Glyphs[1].Size));
        Assert.Null(tagged.Glyphs[3].Color);
        Assert.True(tagged.UnwrappedSize.X > plain.UnwrappedSize.X);
    }
}
