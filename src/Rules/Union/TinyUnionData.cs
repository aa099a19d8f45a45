/*
 * Carries the key, name and icon of a union, so that standings can show it without sending the
 * whole union.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>The little that lists show of a union.</summary>
[ProtoContract]
public class TinyUnionData
{
    [ProtoMember(10)] public int UnionKey { get; set; }
    [ProtoMember(20)] public string Name { get; set; } = "";
    [ProtoMember(60)] public string IconName { get; set; } = "";

    public TinyUnionData() { }

    /// <summary>
    /// Takes a snapshot: renaming the union later doesn't change it.
    /// </summary>
    public TinyUnionData(UnionDBEntity union) => (UnionKey, Name, IconName) = (union.UnionKey, union.Name, union.IconName);
}
