using System.Security.Cryptography;
using System.Text;

namespace Vornic.DataMgr;

/// <summary>The format of the save files: scrambled JSON, followed by a checksum that reveals damage.</summary>
public static class SaveText
{
    const string m_Ascll = "ember";

    public static string Pack(string file, string json) => Scramble(file, $"{json}\n{Check(json)}");

    /// <summary>Reads the text of a save file. Returns null if it is damaged.</summary>
    public static string? Unpack(string file, string text)
    {
        text = Scramble(file, text);
        int end = text.LastIndexOf('\n');
        return end >= 0 && text[(end + 1)..] == Check(text[..end]) ? text[..end] : null;
    }

    static string Check(string json) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(json)), 0, 8);

    // Changes only the lower seven bits, so that ASCII stays ASCII.
    static string Scramble(string file, string text) =>
        string.Create(
            text.Length,
            (file, text),
            static (into, from) =>
            {
                for (int i = 0; i < into.Length; i++)
                    into[i] = (char)(from.text[i] ^ ((from.file[i % from.file.Length] + m_Ascll[i % m_Ascll.Length]) & 0x7f));
            }
        );
}
