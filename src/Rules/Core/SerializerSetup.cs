using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using ProtoBuf.Meta;

namespace ZarnGame;

internal static class SerializerSetup
{
    /// <summary>
    /// The serialiser inspects classes under one lock and gives up waiting for it after five seconds. On a busy machine a
    /// background thread that prepares the large records can hold it for longer.
    /// </summary>
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "It must run before any thread serialises, whichever program loads the rules.")]
    internal static void WaitForMetadata() => RuntimeTypeModel.Default.MetadataTimeoutMilliseconds = 120_000;
}
