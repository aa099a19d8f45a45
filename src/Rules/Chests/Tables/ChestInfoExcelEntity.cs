using Morvia.Core.Data;
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a chest type holds at an arena tier.</summary>
[ProtoContract]
public class ChestInfoExcelEntity : DataWithID<string>
{
    [ProtoMember(5)] public string chestType { get; init; } = "";
    [ProtoMember(10)] public int lv { get; init; }
    [ProtoMember(20)] public int minGold { get; init; }
    [ProtoMember(21)] public int maxGold { get; init; }
    [ProtoMember(22)] public int minDiamond { get; init; }
    [ProtoMember(23)] public int maxDiamond { get; init; }
    [ProtoMember(24)] public int diamondChance { get; init; }
    [ProtoMember(25)] public int minSoul { get; init; }
    [ProtoMember(26)] public int maxSoul { get; init; }
    [ProtoMember(30)] public int totalCard_NotIncludeMust { get; init; }
    [ProtoMember(40)] public int normal_must { get; init; }
    [ProtoMember(50)] public int rare_must { get; init; }
    [ProtoMember(60)] public int epic_must { get; init; }
    [ProtoMember(70)] public int legendary_must { get; init; }
    [ProtoMember(80)] public int character_must { get; init; }
    [ProtoMember(120)] public int numberOfSelectableCard { get; init; }
    [ProtoMember(130)] public int totalChangeTime { get; init; }
    [ProtoMember(140)] public string fortuneChestParamId { get; init; } = "";
    [ProtoMember(150)] public List<StringList> spe_cards_must { get; init; } = [];
    [ProtoMember(160)] public string specifySlotsSetId { get; init; } = "";

    public override string ID => $"{chestType}{lv}";

    /// <summary>The shared and the guaranteed cards, without the named ones.</summary>
    public int totalCard => totalCard_NotIncludeMust + normal_must + rare_must + epic_must + character_must + legendary_must;

    public bool isFortune => ChestMainExcelManager.Instance.GetDataByID(chestType)?.chestFunctionalType == ChestFunctionalType.Fortune;

    private IList<ChestSlotExcelEntity> Slots => ChestSlotExcelManager.Instance.getChestSlotChance(chestType)?.Values ?? [];

    public int GetCardMustQuantity_FromInput(CardRarityType rarity) => rarity switch
    {
        CardRarityType.normal => normal_must,
        CardRarityType.rare => rare_must,
        CardRarityType.epic => epic_must,
        CardRarityType.character => character_must,
        CardRarityType.legendary => legendary_must,
        _ => 0,
    };

    /// <summary>The cards of a rarity that every such chest holds, before locked rarities are downgraded.</summary>
    public int GetCardMustQuantity(CardRarityType rarity) =>
        GetCardMustQuantity_FromInput(rarity) + Slots.Where(slot => slot.cardRarityType == rarity).Sum(slot => ShareOf(slot).Quotient);

    /// <summary>The shared cards whose rarity is left to chance.</summary>
    public int GetAdditionalCardNumber() => totalCard_NotIncludeMust - Slots.Sum(slot => ShareOf(slot).Quotient);

    /// <summary>The chance, 0 to 1, that one of the additional cards has this rarity.</summary>
    public decimal GetAdditionalCardRatio(CardRarityType rarity)
    {
        var total = Slots.Sum(slot => ShareOf(slot).Remainder);
        return total == 0 ? 0 : (decimal)Slots.Where(slot => slot.cardRarityType == rarity).Sum(slot => ShareOf(slot).Remainder) / total;
    }

    /// <summary>The least number of cards of each rarity that has any, as they come out at a tier.</summary>
    public SortedDictionary<CardRarityType, int> GuaranteedCards(int cardTier) => ByRarity(GetCardMustQuantity, cardTier);

    /// <summary>The chance of each possible rarity for an additional card at a tier.</summary>
    public SortedDictionary<CardRarityType, decimal> AdditionalCardChances(int cardTier) => ByRarity(GetAdditionalCardRatio, cardTier);

    /// <summary>Moves the values of the rarities that are locked at the tier to the rarities that replace them.</summary>
    public static void SetDownGrade<T>(IDictionary<CardRarityType, T> dic, int arenaLv) where T : System.Numerics.INumber<T>
    {
        foreach (var rarity in dic.Keys.ToList())
        {
            var target = ChestRewardFunction.Downgrade(rarity, arenaLv);
            if (target != rarity && dic.Remove(rarity, out var moved)) dic[target] = dic.TryGetValue(target, out var held) ? held + moved : moved;
        }
    }

    /// <summary>What is special about opening the chest, with its number of choices, changes or fortune cards.</summary>
    public string GetDescriptionTitle() => string.Format(
        ChestDescriptionExcelManager.Instance.GetDataByID(chestType)?.Title ?? "",
        FortuneChestParamExcelManager.Instance.GetDataByID(fortuneChestParamId)?.NumberOfCardsDraw ?? Math.Max(numberOfSelectableCard, totalChangeTime));

    public override string ToString() => $"[ChestInfoExcelEntity] chestType={chestType},lv={lv},total={totalCard}";

    private static SortedDictionary<CardRarityType, T> ByRarity<T>(Func<CardRarityType, T> valueOf, int cardTier) where T : System.Numerics.INumber<T>
    {
        var values = new SortedDictionary<CardRarityType, T>();
        foreach (var rarity in ChestRewardFunction.Rarities.Where(rarity => valueOf(rarity) > T.Zero)) values[rarity] = valueOf(rarity);
        SetDownGrade(values, cardTier);
        return values;
    }

    /// <summary>A slot's certain cards and its weight for the leftover ones. It must match the roller's division, because screens promise it.</summary>
    private (int Quotient, int Remainder) ShareOf(ChestSlotExcelEntity slot) =>
        Slots.Sum(static row => row.chance) is > 0 and var total ? Math.DivRem(slot.chance * totalCard_NotIncludeMust, total) : (0, 0);
}

public sealed class ChestInfoExcelManager : ExcelManager<ChestInfoExcelManager, ChestInfoExcelEntity, string>
{
    private readonly RowLevels<string, ChestInfoExcelEntity> TypeTierTable;

    public ChestInfoExcelManager() => TypeTierTable = LevelsOf(static row => row.chestType, static row => row.lv);

    /// <summary><c>null</c> if the type has no row for exactly this tier.</summary>
    public ChestInfoExcelEntity? getDataByTypeTier(string type, int tier) => TypeTierTable.Find(type, tier);

    public SortedList<int, ChestInfoExcelEntity> getTableByType(string type) => TypeTierTable.Find(type) ?? [];
}
