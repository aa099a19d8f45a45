using ProtoBuf;

namespace ZarnGame.Content;

/// <summary>The binary forms that the game loads, by the names it asks for.</summary>
[ProtoContract]
public sealed class CompiledContent
{
    /// <summary>Row class to table</summary>
    [ProtoMember(1)] public Dictionary<string, byte[]> Tables { get; init; } = [];

    /// <summary>Language code to texts</summary>
    [ProtoMember(2)] public Dictionary<string, byte[]> Languages { get; init; } = [];

    [ProtoMember(3)] public Dictionary<string, byte[]> Maps { get; init; } = [];

    [ProtoMember(4)] public byte[] TutorialData { get; init; } = [];

    public TableSet ToTableSet() => new()
    {
        TableBytes = Tables.GetValueOrDefault,
        LanguageBytes = Languages.GetValueOrDefault,
        MapBytes = Maps.GetValueOrDefault,
        TutorialData = new(() => Serializer.Deserialize<TutorialDataContainer>(TutorialData.AsSpan())),
    };
}
