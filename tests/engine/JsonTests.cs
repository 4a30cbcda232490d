/*
 * Fixes the form in which records are saved as JSON and how forgiving reading is. The nested
 * classes exist to be written: they cover inheritance, nesting, lists, dictionaries and default
 * values. Text that parses may lack fields or hold unknown ones, whereas broken text must fail
 * with a FormatException.
 */
namespace Vornic.Tests;

public class JsonTests
{
    public class Inner
    {
        public int Count = 3;
        public string? Name;
    }

    public class Base
    {
        public int First = 1;
    }

    public class Record : Base
    {
        public double Amount = 5;
        public float Part = .5f;
        public long Stamp;
        public bool Open = true;
        public Inner? One;
        public List<Inner> Many = [];
        public Dictionary<string, double> Owned = [];
        public int[] Numbers = [];
        /// <summary>
        /// This property, the constant, the static and the private field must all be missing from
        /// the expected text below.
        /// </summary>
        public int Twice => Numbers.Length * 2;
        public const int Fixed = 1;
        public static int Shared = 1;
        readonly int hidden = 1;

        public override string ToString() => $"{hidden}";
    }

    [Fact]
    public void WritesPublicFieldsInOrderAsPlainText()
    {
        var record = new Record
        {
            Amount = 1e12,
            Part = 2,
            Stamp = 1L << 40,
            One = new() { Name = "é\n\"" },
            Many = { new() },
            Owned = { ["7001"] = .25 },
            Numbers = [1, 2],
        };
        var text = Json.Write(record);
        // Fields of the base class come first. Floating-point numbers keep a decimal part and are
        // written without exponent even at 1e12, and characters outside ASCII are escaped.
        Assert.Equal(
            """{"First":1,"Amount":1000000000000.0,"Part":2.0,"Stamp":1099511627776,"Open":true,"One":{"Count":3,"Name":"\u00E9\n\u0022"},"Many":[{"Count":3,"Name":null}],"Owned":{"7001":0.25},"Numbers":[1,2]}""",
            text
        );
        Assert.Equal(text, Json.Write(Json.Read<Record>(text)));
    }

    /// <summary>
    /// Names are matched with their case, and unknown ones are skipped with all they contain. A
    /// missing Amount keeps the 5 from its initializer.
    /// </summary>
    [Theory]
    [InlineData("""{}""", 5.0)]
    [InlineData("""{"Amount":1767225600000}""", 1767225600000.0)]
    [InlineData("""{"Amount":1e300,"Unknown":{"a":[1,{}]}}""", 1e300)]
    [InlineData("""{"unknown":null,"Amount":-0.5}""", -.5)]
    public void ReadsWhatIsThereAndKeepsTheRest(string text, double amount)
    {
        var record = Json.Read<Record>(text);
        Assert.Equal(amount, record.Amount);
        Assert.True(record.Open);
        Assert.Empty(record.Many);
    }

    /// <summary>
    /// Throws accepts this exact exception type only, so a parser's own exception has to be
    /// translated.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("""{"Amount":1""")]
    [InlineData("""{"Amount":"x"}""")]
    [InlineData("\0\0\0")]
    public void RefusesBrokenText(string text) => Assert.Throws<FormatException>(() => Json.Read<Record>(text));

    /// <summary>
    /// JSON has no such numbers, so a finite one must be stored in their place.
    /// </summary>
    [Theory]
    [InlineData(double.NaN)]
    [InlineData(double.PositiveInfinity)]
    public void EveryNumberCanBeReadBack(double amount) => Assert.True(double.IsFinite(Json.Read<Record>(Json.Write(new Record { Amount = amount })).Amount));
}
