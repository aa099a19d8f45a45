using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;

namespace ZarnGame;

public static class ObjectExtensions
{
    /// <summary>
    /// A deep copy: an object reached twice is copied once, texts and plain values are shared, callbacks are left
    /// out. Objects of a type marked <c>[ImmutableObject(true)]</c>, such as table rows, are shared where the graph
    /// refers to them; the object asked for itself is always copied.
    /// </summary>
    [return: NotNullIfNotNull(nameof(source))]
    public static T? Copy<T>(this T? source) => source == null ? default : (T)new CopyRun().CopyGraph(source);

    /// <summary>The MD5 digest as 32 lower-case hexadecimal digits.</summary>
    public static string GetFileMD5Hash(byte[] content) => Convert.ToHexStringLower(MD5.HashData(content));

    public static string GetFileMD5Hash(Stream file) => Convert.ToHexStringLower(MD5.HashData(file));
}
