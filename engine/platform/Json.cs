using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vornic.Engine;

/// <summary>Converts objects to JSON and back. Only public fields are included, in the order in which they are declared. The text is plain ASCII.</summary>
public static class Json
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepOnlyFieldsInOrder } },
        Converters = { new DoubleConverter(), new FloatConverter() },
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, options);

    /// <summary>Reads an object from JSON. Fields that the text lacks keep their initial values, and unknown fields are ignored. Throws a <see cref="FormatException"/> if the text is invalid.</summary>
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

    /// <summary>Reads an object from JSON. If the text is invalid, it returns false and <paramref name="value"/> is a new object.</summary>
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

    static void KeepOnlyFieldsInOrder(JsonTypeInfo type)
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

    /// <summary>A number by which fields are sorted in JSON: first those of the base class, then those of the derived class.</summary>
    static int OrderOf(FieldInfo field)
    {
        int depth = 0;
        for (var t = field.DeclaringType; t != null; t = t.BaseType)
            depth++;
        return depth << 24 | field.MetadataToken & 0xffffff; // metadata tokens are numbered in the order of declaration
    }

    /// <summary>Replaces infinity by the largest number and NaN by 0, because JSON has neither.</summary>
    static double ToFinite(double value) => double.IsNaN(value) ? 0 : Math.Clamp(value, double.MinValue, double.MaxValue);

    /// <summary>Adds ".0" to whole numbers.</summary>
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
