using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A word that players may not write.</summary>
[ProtoContract]
public class BanWordExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string word { get; init; } = "";

    public override int ID => id;
}
