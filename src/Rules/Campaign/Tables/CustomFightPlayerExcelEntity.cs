using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A side of a scripted fight.</summary>
[ProtoContract]
public class CustomFightPlayerExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(20)] public bool isUseForceDeck { get; init; }
    [ProtoMember(30)] public string usingDeck { get; init; } = "";
    [ProtoMember(60)] public int forceHP { get; init; }
    [ProtoMember(65)] public int forceMana { get; init; }
    [ProtoMember(70)] public int forceAccounLv { get; init; }
    [ProtoMember(80)] public bool canUseActive { get; init; }

    /// <summary>The hero that the player's own deck must have; below 1 for any.</summary>
    [ProtoMember(90, IsRequired = true)] public int characterIdConstrain { get; init; } = -1;

    public override string ID => id;

    public List<CustomFightDeckExcelEntity>? CustomFightDeckList => CustomFightDeckExcelManager.Instance.GetDeckData(usingDeck);

    public Dictionary<int, CustomFightDeckExcelEntity>? CustomFightDeckTable => CustomFightDeckExcelManager.Instance.GetDeckTable(usingDeck);

    /// <summary>The hero of the forced deck; -1 if there is none.</summary>
    public int CharId => CustomFightDeckTable?.GetValueOrDefault(CustomFightDeckExcelEntity.HeroOrder)?.CardID ?? -1;

    public bool AllowsHero(int heroId) => characterIdConstrain < 1 || characterIdConstrain == heroId;
}

public sealed class CustomFightPlayerExcelManager : ExcelManager<CustomFightPlayerExcelManager, CustomFightPlayerExcelEntity, string>;
