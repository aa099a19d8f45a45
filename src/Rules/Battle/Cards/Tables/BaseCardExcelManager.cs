using System.Collections.Concurrent;

namespace Morvia.Game.Entity;

public sealed class BaseCardExcelManager : ExcelManager<BaseCardExcelManager, BaseCardExcelEntity, int>
{
    private readonly RowIndex<BaseCardExcelEntity, ConcurrentDictionary<(CardRarityType, int), int[]>> chestCards;

    public BaseCardExcelManager() => chestCards = IndexRows(static _ => new ConcurrentDictionary<(CardRarityType, int), int[]>());

    /// <summary>The functional types of cards that players get to see.</summary>
    public HashSet<ECardFunctionalType> allowDisplayCardType { get; } = [ECardFunctionalType.Normal];

    /// <summary>For a party card or hero the arena's one that it copies, which missions and medals mean too; else the card itself.</summary>
    public BaseCardExcelEntity? OriginalOf(int id) => GetDataByID(id) is { } card ? GetDataByID(card.OriginalId) ?? card : null;

    public CardRarityType GetRarityById(int id) => GetDataByID(id)?.rarityType ?? CardRarityType.None;

    public List<int> GetCardListByCardType(ECardType type) =>
        [.. GetList().Where(card => card.cardType == type).Select(card => card.id)];

    /// <summary>How many cards a player can own, heroes aside.</summary>
    public int GetTotalNormalCard() => NormalCards.Count(static card => card.cardType == ECardType.Normal);

    public List<BaseCardExcelEntity> GetDataListWithRarity(CardRarityType rarity) =>
        [.. NormalCards.Where(card => card.rarityType == rarity)];

    public List<BaseCardExcelEntity> getDataListLvRarity(int arenaLevel, CardRarityType rarity) =>
        [.. NormalCards.Where(card => card.rarityType == rarity && card.requiredArenaLevel <= arenaLevel)];

    /// <summary>The ids of <see cref="getDataListLvRarity"/>, cached because every chest roll asks for them.</summary>
    public IReadOnlyList<int> ChestCardsOf(CardRarityType rarity, int arenaLevel) => chestCards.Value.GetOrAdd(
        (rarity, arenaLevel), static (key, cards) => [.. cards.getDataListLvRarity(key.Item2, key.Item1).Select(static card => card.id)], this);

    public List<BaseCardExcelEntity> getDataListInCurrentArenaWithRarity(CardRarityType rarity, int arenaLevel) =>
        [.. NormalCards.Where(card => card.rarityType == rarity && card.requiredArenaLevel == arenaLevel)];

    public List<BaseCardExcelEntity> GetDataListBelowArenaLvWithRarity(ECardType cardType, int arenaLevel) =>
        [.. NormalCards.Where(card => card.cardType == cardType && card.requiredArenaLevel <= arenaLevel)];

    /// <summary>The ladder's cards that open at exactly this arena level, by rarity.</summary>
    public List<BaseCardExcelEntity> getDataListArena(int arenaLv, EArenaType arenaType) =>
        [.. GetList()
            .Where(card => card.GetCardArenaType() == arenaType && card.requiredArenaLevel == arenaLv)
            .OrderBy(card => card.rarityType)];

    public List<BaseCardExcelEntity> GetAllowCardListByArenaUnderArenaLv(int arenaLevel, EArenaType arenaType) =>
        [.. GetList().Where(card => card.GetCardArenaType() == arenaType && card.requiredArenaLevel <= arenaLevel)];

    /// <summary>Every tag of the normal cards, in the order first met.</summary>
    public List<string> CardTagSet =>
        [.. NormalCards.SelectMany(card => card.cardTags).Where(tag => tag.Length > 0).Distinct()];

    private IEnumerable<BaseCardExcelEntity> NormalCards =>
        GetList().Where(card => card.functionalType == ECardFunctionalType.Normal);
}
