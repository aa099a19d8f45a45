using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A card: its class, looks, target, reach and area. The numbers of its levels stand in the card level table.</summary>
[ProtoContract]
public class BaseCardExcelEntity : DataWithID<int>
{
    private const int PartyIdOffset = 5000;
    private const string DamageTag = "damage";

    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string cardFunctionID { get; init; } = "";
    [ProtoMember(203)] public ECardType cardType { get; init; }
    [ProtoMember(204)] public ECardFunctionalType functionalType { get; init; }
    [ProtoMember(205)] public ECardFuncType cardFuncType { get; init; }
    [ProtoMember(206)] public ECardDisplayType CardDisplayType { get; init; }
    [ProtoMember(207)] public CardRarityType rarityType { get; init; }
    [ProtoMember(208)] public int requiredArenaLevel { get; init; }
    [ProtoMember(209)] public string imageName { get; init; } = "";
    [ProtoMember(210)] public string voiceName { get; init; } = "";
    [ProtoMember(211)] public EBattleTargetType targetType { get; init; }
    [ProtoMember(212)] public EDistanceRule distanceRule { get; init; }
    [ProtoMember(213)] public int distance { get; init; }
    [ProtoMember(214)] public EDistanceRule areaRule { get; init; }
    [ProtoMember(215)] public int areaDistance { get; init; }
    [ProtoMember(216)] public int DamageIndex { get; init; }
    [ProtoMember(217)] public List<string> cardTags { get; init; } = [];
    [ProtoMember(218)] public bool banThisCard { get; init; }
    [ProtoMember(219)] public string param1Name { get; init; } = "";
    [ProtoMember(220)] public string param2Name { get; init; } = "";
    [ProtoMember(221)] public string param3Name { get; init; } = "";
    [ProtoMember(222)] public string param4Name { get; init; } = "";
    [ProtoMember(223)] public string param5Name { get; init; } = "";
    [ProtoMember(224)] public string param6Name { get; init; } = "";

    public override int ID => id;

    /// <summary>Its main value is damage, which rises with the attack of whoever plays the card. Others, such as turns, don't.</summary>
    public bool DealsDamage => cardTags.Contains(DamageTag);

    /// <summary>A shared list: copy it before changing it.</summary>
    public List<string> paramNameListNoLocalization =>
        field ??= [param1Name, param2Name, param3Name, param4Name, param5Name, param6Name];

    public DistanceStruct GetArea() => new(areaRule, areaDistance);

    public bool IsLockedCard => rarityType == CardRarityType.locked;

    /// <summary>Whether a locked deck slot is open for the player; the row of its lowest level holds the requirement.</summary>
    public bool CanEditInDeck(PlayerData playerData) =>
        !IsLockedCard
        || playerData.playerDBEntity is { } player
        && CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(id) is { } demand
        && player.ArenaLV >= demand.param1
        && player.WinCount >= demand.param2
        && player.HighestELO >= demand.param3
        && player.TotalPlayCount >= demand.param4;

    public EArenaType GetCardArenaType() =>
        GameDefinitions.Instance.PARTY_CARD_RARITY_LIST.Contains(rarityType) ? EArenaType.FFA : EArenaType.Standard;

    /// <summary>For a party card the arena card that it copies, whose texts, effects and voice it shares; else its own id.</summary>
    public int OriginalId => GetCardArenaType() == EArenaType.FFA ? id - PartyIdOffset : id;

    public string cardName => Localizer.GetLocalization("CardNameCategory", OriginalId.ToString());
    public string cardDesc => Localizer.GetLocalization("CardDescCategory", OriginalId.ToString());
    public string cardRarityLocalization => Localizer.GetLocalization("CardRarityCategory", rarityType.ToString());

    /// <param name="inBattle">Whether damage is shown as it would be dealt now.</param>
    /// <param name="complicated">The full wording instead of the short one.</param>
    /// <param name="keepLinks">Whether words keep the links to their explanations.</param>
    public string GetDesc(
        bool inBattle, bool complicated, int level, PlayerBase? player, float damageRatio, float effectRatio, bool keepLinks) =>
        CardDescription.Of(this, inBattle, complicated, level, player, damageRatio, effectRatio, keepLinks);
}
