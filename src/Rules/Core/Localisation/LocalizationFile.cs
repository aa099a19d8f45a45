using ProtoBuf;

namespace ZarnGame;

/// <summary>The texts of one language as stored in its file: category, then id, both in the file's order.</summary>
[ProtoContract]
public sealed class LocalizationFile
{
    [ProtoMember(1)]
    public Dictionary<string, LocalizationCategory> categories = [];
}

[ProtoContract]
public sealed class LocalizationCategory
{
    [ProtoMember(1)]
    public Dictionary<string, string> texts = [];
}
