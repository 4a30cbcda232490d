using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vornic.Engine;

/// <summary>Writes objects as JSON in plain ASCII. Only public fields are written, in the order of their declaration.</summary>
public static class Json
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepOnlyFields } },
        Converters = { new DoubleConverter(), new FloatConverter() },
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, options);

    /// <summary>Reads an object from JSON. Missing fields keep their initial value, and unknown ones are ignored. Throws a <see cref="FormatException"/> if the text is invalid.</summary>
    public static T Read<T>(string text)
        where T : new()
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, options) ?? throw new FormatException("The text holds no object.");
        }
        catch (JsonException e)
        {
            throw new FormatException(e.Message, e);
        }
    }

    /// <summary>Reads an object from JSON. Returns false and a new object if the text is invalid.</summary>
    public static bool TryRead<T>(string text, out T value)
        where T : new()
    {
        try
        {
            value = Read<T>(text);
            return true;
        }
        catch (FormatException)
        {
            value = new();
            return false;
        }
    }

    static void KeepOnlyFields(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return;
        for (int i = type.Properties.Count - 1; i >= 0; i--)
        {
            if (type.Properties[i].AttributeProvider is FieldInfo field)
                type.Properties[i].Order = OrderOf(field);
            else
                type.Properties.RemoveAt(i);
        }
    }

    /// <summary>The order of fields in JSON: those of a base class come before those of a derived one.</summary>
    static int OrderOf(FieldInfo field)
    {
        int depth = 0;
        for (var t = field.DeclaringType; t != null; t = t.BaseType)
            depth++;
        return depth << 24 | field.MetadataToken & 0xffffff; // tokens are numbered in the order of declaration
    }

    /// <summary>Replaces infinity and NaN, which JSON doesn't have. A text with them couldn't be read back.</summary>
    static double ToFinite(double value) => double.IsNaN(value) ? 0 : Math.Clamp(value, double.MinValue, double.MaxValue);

    static string AddFraction(string number) => number.AsSpan().IndexOfAny('.', 'E') < 0 ? number + ".0" : number;

    sealed class DoubleConverter : JsonConverter<double>
    {
        public override double Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions o) => reader.GetDouble();

        public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions o) =>
            writer.WriteRawValue(AddFraction(ToFinite(value).ToString(CultureInfo.InvariantCulture)), skipInputValidation: true);
    }

    sealed class FloatConverter : JsonConverter<float>
    {
        public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions o) => reader.GetSingle();

        public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions o) =>
            writer.WriteRawValue(AddFraction(float.IsFinite(value) ? value.ToString(CultureInfo.InvariantCulture) : "0"), skipInputValidation: true);
    }
}
