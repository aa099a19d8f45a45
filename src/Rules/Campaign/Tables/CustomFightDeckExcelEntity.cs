using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A card of a scripted deck.</summary>
[ProtoContract]
public class CustomFightDeckExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public string DeckID { get; init; } = "";
    [ProtoMember(20)] public int CardOrder { get; init; }
    [ProtoMember(30)] public int CardID { get; init; }
    [ProtoMember(50)] public int Level { get; init; }

    public override string ID => id;
}

public sealed class CustomFightDeckExcelManager : ExcelManager<CustomFightDeckExcelManager, CustomFightDeckExcelEntity, string>;
