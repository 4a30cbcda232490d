/*
 * Turns a text into UTF-8 bytes, gzip and then Base64, and back again in the reverse order; the
 * string overloads only wrap the byte overloads.
 */
using System.IO.Compression;
using System.Text;

namespace Vornic;

/// <summary>Compresses texts, and writes the result as Base64.</summary>
public static class GZipUtils
{
    public static string Compress(string param) => Convert.ToBase64String(Compress(Encoding.UTF8.GetBytes(param)));

    public static byte[] Compress(byte[] data)
    {
        using var packed = new MemoryStream();
        // This block closes the gzip stream before the bytes are taken, because only closing it
        // writes the end of the data. ToArray still works on a closed memory stream.
        using (var zip = new GZipStream(packed, CompressionLevel.Optimal))
            zip.Write(data);
        return packed.ToArray();
    }

    public static string Decompress(string param) => Decompress(Convert.FromBase64String(param));

    public static string Decompress(byte[] buffer)
    {
        using var reader = new StreamReader(new GZipStream(new MemoryStream(buffer), CompressionMode.Decompress), Encoding.UTF8);
        return reader.ReadToEnd();
    }
}
