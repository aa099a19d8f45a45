using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Cards that a computer player likes to use together.</summary>
[ProtoContract]
public class AI_ComboListExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string DeckID { get; init; } = "";
    [ProtoMember(203)] public string Combo { get; init; } = "";

    public override int ID => id;
}
