/*
 * Turns a gacha's card rows into the cards that this player can draw now. The player's party
 * rating selects an arena, the arena selects the unlocked cards, and CardsOf matches each row
 * against them. The inherited roll and the chance table both start from that list, so they follow
 * the player's progress.
 */
namespace ZarnGame;

/// <summary>Draws party cards. A pool's weight is spread over the cards of its rarity that the player's party arena has unlocked.</summary>
public sealed class GachaMachine_PartyCard : GachaMachine_Base
{
    /// <summary>Chance tables and colours are keyed by decoration rarity, so each card rarity borrows one.</summary>
    public static IReadOnlyDictionary<CardRarityType, EDecoRarity> rarityToDeckTypeMap { get; } = new Dictionary<CardRarityType, EDecoRarity>
    {
        [CardRarityType.normal_night] = EDecoRarity.None,
        [CardRarityType.rare_night] = EDecoRarity.N,
        [CardRarityType.epic_night] = EDecoRarity.R,
        [CardRarityType.character_night] = EDecoRarity.SR,
        [CardRarityType.legendary_night] = EDecoRarity.SSR,
    };

    /// <summary>
    /// Reads the map backwards, which works because each card rarity has a decoration rarity of its
    /// own: SR gives character_night. A rarity that no card borrows gives None.
    /// </summary>
    public static CardRarityType GetCardRarityFromDecoType(EDecoRarity rarity) =>
        rarityToDeckTypeMap.Keys.FirstOrDefault(card => rarityToDeckTypeMap[card] == rarity, CardRarityType.None);

    public static CardRarityType GetCardRarityFromGachaItem(GachaItemExcelEntity item) => item.CardRow?.rarityType ?? CardRarityType.None;

    public override IReadOnlyList<GachaItemExcelEntity> GetAllGachaItem(GachaMainExcelEntity gacha, PlayerData playerData)
    {
        // Without party data or an arena for the rating there is nothing to draw, so a roll gives
        // an empty list.
        if (playerData is not { ffaMainData: not null, ffaPlayerData: { } record }
            || ArenaExcelManager.Instance.GetDataByELO(record.nowElo, EArenaType.FFA) is not { } arena) return [];
        var unlocked = BaseCardExcelManager.Instance.GetAllowCardListByArenaUnderArenaLv(arena.arenaLv, EArenaType.FFA);
        return
        [
            .. (gacha.allGachaItems ?? []).Where(static row => row.GachaRewardType == FinalRewardType.SpecificCard)
                .Order(Comparer<GachaItemExcelEntity>.Create(GachaItemExcelEntity.SortForCardRewardType))
                .SelectMany(row => CardsOf(row, unlocked)),
        ];
    }

    public override OrderedDictionary<(EDecoRarity Rarity, FinalRewardType Kind), float> GetDecoGachaProbabiltyTable(
        GachaMainExcelEntity gacha, PlayerData playerData) => SharesByRarity(
        GetAllGachaItem(gacha, playerData), static item => rarityToDeckTypeMap.TryGetValue(GetCardRarityFromGachaItem(item), out var rarity) ? rarity : null);

    /// <summary>
    /// A card that is named and also belongs to a pool comes out of both rows, and its chances add
    /// up.
    /// </summary>
    private static List<GachaItemExcelEntity> CardsOf(GachaItemExcelEntity row, List<BaseCardExcelEntity> unlocked)
    {
        // A named card that is still locked drops out with its weight, which raises the chances of
        // the rest.
        if (row.PoolOf<CardRarityType>() is not { } rarity) return row.CardRow is { } named && unlocked.Contains(named) ? [row] : [];
        var pool = unlocked.FindAll(card => card.rarityType == rarity);
        // A weight of 10 over four unlocked cards gives 2.5 each, and an empty pool gives no
        // items. The id is written as text because CardRow parses it back from itemName.
        return pool.ConvertAll(card => row.Clone($"{card.id}", row.probability / pool.Count));
    }
}
